import type { Splash } from './splash.types';

/** A page has no native shell: the app's own launch screen is the first thing it shows. */
export const splash: Splash = { keep() {}, hide() {} };
