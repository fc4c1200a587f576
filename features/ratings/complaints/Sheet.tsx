import { type ReactNode, type RefObject, useRef } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { OverlayPanel } from '@/common/ui/layers/OverlayPanel';
import { Icon, type IconName } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { useBackKey } from '@/common/useBackKey';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { rootStores } from '@/stores';
import { look } from '../parts/look';

export interface SheetControls {
  /** Closes at once. */
  close(): void;
  /** For the back key and the cross: asks first if something would be lost. */
  leave(): void;
  /** Takes what the sheet's content knows of that. */
  contentRef: RefObject<{ isUnsaved: boolean } | null>;
}

/** Slides up over the screen. Only its own controls and the back key close it. */
export function Sheet({
  onClosed,
  children,
}: {
  onClosed(): void;
  children(controls: SheetControls): ReactNode;
}) {
  const overlay = useRef<OverlayPanel>(null);
  const close = () => overlay.current?._onHide();
  const contentRef = useRef<{ isUnsaved: boolean }>(null);
  function leave() {
    if (!contentRef.current?.isUnsaved) return close();
    rootStores.modalStore.show(
      <CustomAlertView
        message="现在退出将会丢失已编辑的内容"
        cancel={{ title: '取消', type: 'normal' }}
        other={[{ title: '确认', type: 'highLight', onClick: close }]}
      />,
    );
  }
  useBackKey(leave);

  return (
    <OverlayPanel ref={overlay} backgroundDisabled onClose={onClosed}>
      {/* The keyboard's room comes out of this height, so the sheet never leaves the screen. */}
      <View style={styles.sheet}>
        <AboveKeyboard style={styles.shrinking}>
          {children({ close, leave, contentRef })}
        </AboveKeyboard>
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
