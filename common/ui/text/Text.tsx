import type { Ref } from 'react';
import { Text as PlainText, Platform, StyleSheet, type TextProps } from 'react-native';
import { tapProps } from '@/platform/gestures/tapProps';

/** The app's text: the layouts have fixed sizes, so it ignores the system's font scale. */
export function Text({ style, onPress, ...props }: TextProps & { ref?: Ref<PlainText> }) {
  return (
    <PlainText
      allowFontScaling={false}
      {...props}
      {...(onPress && tapProps(onPress))}
      style={[styles.text, style]}
    />
  );
}

const styles = StyleSheet.create({
  // Without a family some Android makers' fonts are measured too narrow and get cut off. The shell gives
  // the phone's own font this name.
  text: Platform.select({ android: { fontFamily: 'phone' }, default: {} }),
});
