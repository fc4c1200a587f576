import { containerIndex, getLaterHome } from './containerIndex';
import type { GetScreen, WhenLoadedView } from './screenLoader.types';

export const getScreen: GetScreen = (name) => containerIndex[name];

export const loadLaterHome = async () => getLaterHome();

/** A phone has all of its screens on board. */
export const WhenLoaded: WhenLoadedView = ({ children }) => children;
