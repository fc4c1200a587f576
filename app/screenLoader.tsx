import type { ComponentType } from 'react';
import type { GetScreen, WhenLoadedView } from './screenLoader.types';
import { getLaterHome, screens } from './screens';

export const getScreen: GetScreen = (name) => screens[name]().default as ComponentType;

export const loadLaterHome = async () => getLaterHome();

/** A phone has all of its screens on board. */
export const WhenLoaded: WhenLoadedView = ({ children }) => children;
