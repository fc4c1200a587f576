import type { TextStyle } from 'react-native';

const styles: TextStyle = {
  color: '#ffffff',
  fontWeight: '700',
  lineHeight: 25,
  paddingLeft: 16,
  paddingRight: 30,
};

const info = {
  styles,
  icon: { image: require('@/assets/images/toast/icon_info.svg') as number },
};

/** The kinds of toast differ in their icon alone. */
export const ToastStyles = {
  info,
  success: {
    styles,
    icon: { image: require('@/assets/images/toast/icon_success.svg') as number },
  },
  warning: info,
  error: { styles, icon: { image: require('@/assets/images/toast/icon_error.svg') as number } },
};

/** How long a toast shows unless its message says otherwise. */
export const TOAST_MS = 3000;

export type ToastKind = keyof typeof ToastStyles;

export interface ToastMessage extends Partial<typeof info> {
  text: string;
  duration?: number;
  /** Absent for the bar at the top. */
  showType?: 'opacity';
  /** How far the bar slides. */
  height?: number;
  onShow?: () => void;
  onHide?: () => void;
  onPress?: () => void;
}
