/*
 * Shows the text as the alert's title, with no message.
 */
import { Alert } from 'react-native';
import type { NativeAlert } from './nativeAlert.types';

export const nativeAlert: NativeAlert = {
  show: (text) => Alert.alert(text, '', [{ text: '关闭' }]),
};
