/*
 * Makes a typed handle for navigating from outside the screens, usable once its container has
 * mounted.
 */
import { createNavigationContainerRef } from '@react-navigation/native';
import type { ParamList } from './ScreenProps';

export const navigationRef = createNavigationContainerRef<ParamList>();
