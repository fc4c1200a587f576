import type { ComponentType } from 'react';
import type { GetScreen, WhenLoadedView } from './screenLoader.types';
import * as script from './screens';

export const loadScreens = async () => script;

export const getScreen: GetScreen = (name) => script.screens[name]().default as ComponentType;

/** A phone has all of its screens on board. */
export const WhenLoaded: WhenLoadedView = ({ children }) => children;
