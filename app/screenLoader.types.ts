import type { PropsWithChildren, ReactNode } from 'react';
import type { ContainerName } from './containerIndex';

/** Draws its children once `getScreen` has that screen. */
export type WhenLoadedView = (props: PropsWithChildren<{ screen: ContainerName }>) => ReactNode;

export type GetScreen = (name: ContainerName) => unknown;
