import type { ViewStyle } from 'react-native';

/** Once drawn, the row keeps the height that it had. */
export const idleUnseen = (heightUntilSeen: number) =>
  ({
    contentVisibility: 'auto',
    containIntrinsicHeight: `auto ${heightUntilSeen}px`,
  }) as ViewStyle;
