import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import type { ScreenName } from './screens';

/** Draws its children once `getScreen` has that screen. */
export type WhenLoadedView = (props: PropsWithChildren<{ screen: ScreenName }>) => ReactNode;

/** Each screen has the props of its own route, which its caller can't tell apart. */
export type GetScreen = (name: ScreenName) => ComponentType;
