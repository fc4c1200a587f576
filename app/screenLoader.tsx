import type { ComponentType } from 'react';
import type { GetScreen, WhenLoadedView } from './screenLoader.types';
import * as script from './screens';

export const loadScreens = async () => script;

/** Crash reports call it by its route: an observer has no name of its own for the phones' engine. */
export const getScreen: GetScreen = (name) => {
  const screen = script.screens[name]().default as ComponentType & { type?: ComponentType };
  // The function that draws, as React leaves out what wraps it.
  const drawn = screen.type ?? screen;
  drawn.displayName = name;
  return screen;
};

/** A phone has all of its screens on board. */
export const WhenLoaded: WhenLoadedView = ({ children }) => children;
