/*
 * Creates the one typed ref through which code outside screens can navigate.
 */
import { createNavigationContainerRef } from '@react-navigation/native';
import type { ParamList } from '@/common/navigation/ScreenProps';

export const navigationRef = createNavigationContainerRef<ParamList>();
