import { type ReactNode, useRef } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { OverlayPanel } from '@/common/ui/layers/OverlayPanel';
import { Icon, type IconName } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { useBackKey } from '@/common/useBackKey';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { look } from '../parts/look';

/** Slides up over the screen. Only its own controls and the back key close it. */
export function Sheet({
  onClosed,
  children,
}: {
  onClosed(): void;
  children(close: () => void): ReactNode;
}) {
  const overlay = useRef<OverlayPanel>(null);
  const close = () => overlay.current?._onHide();
  useBackKey(() => {
    close();
    return true;
  });

  return (
    <OverlayPanel ref={overlay} backgroundDisabled onClose={onClosed}>
      {/* The keyboard's room comes out of this height, so the sheet never leaves the screen. */}
      <View style={styles.sheet}>
        <AboveKeyboard style={styles.shrinking}>{children(close)}</AboveKeyboard>
      </View>
    </OverlayPanel>
  );
}

export function SheetTitle({
  title,
  sign = 'close',
  onPress,
}: {
  title: string;
  sign?: IconName;
  onPress(): void;
}) {
  return (
    <View style={[look.row, styles.titleRow]}>
      <Text role="heading" numberOfLines={1} style={[look.title, look.grow]}>
        {title}
      </Text>
      <Touchable
        aria-label={sign === 'close' ? '关闭' : '收起'}
        {...touchSlop(20)}
        onPress={onPress}
      >
        <Icon name={sign} color={colors.textFaint} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: 0.86 * Dimensions.get('window').height },
  shrinking: { flexShrink: 1 },
  titleRow: { height: 56, gap: space.medium, paddingHorizontal: space.medium },
});
