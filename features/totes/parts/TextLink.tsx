/*
 * Draws a text that acts as a link, with an icon after it and a busy state that blocks the touch.
 * FoldLink is the same link set up to open and close a group.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Spinner } from '@/common/ui/motion/Spinner';
import { Icon, type IconName } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';

interface Props {
  title: string;
  onPress(): void;
  /** Follows the title. */
  icon?: IconName | null;
  isAccented?: boolean;
  /**
   * While busy, the link can't be pressed and the title turns transparent. It keeps its place in
   * the row, so the width stays the same under the spinner.
   */
  isBusy?: boolean;
  /** How far around it a touch still counts. */
  reach?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The default arrow stands in only for an icon that is left out; null means no icon at all.
 */
export function TextLink({
  title,
  icon = 'arrow-forward',
  isAccented,
  isBusy = false,
  reach = 8,
  ...props
}: Props) {
  // One colour for the title, the icon and the spinner, so that they change together.
  const color = isAccented ? colors.accent : colors.textSoft;
  return (
    <Touchable
      {...touchSlop(reach)}
      aria-busy={isBusy}
      disabled={isBusy}
      style={[styles.link, props.style]}
      onPress={props.onPress}
    >
      <Text style={[styles.title, { color }, isAccented && styles.bold, isBusy && styles.busy]}>
        {title}
      </Text>
      {icon && <Icon name={icon} size={14} color={color} />}
      {isBusy && <Spinner type="circle" size={14} color={color} style={styles.spinner} />}
    </Touchable>
  );
}

/** Shows or hides the rest of a group. */
export function FoldLink({ isOpen, onToggle }: { isOpen: boolean; onToggle(): void }) {
  // A reach of 0 keeps touches to the link's own box, which is 40 high.
  return (
    <TextLink
      title={isOpen ? '收起全部' : '展开全部'}
      icon={isOpen ? 'arrow-up' : 'arrow-down'}
      reach={0}
      style={styles.fold}
      onPress={onToggle}
    />
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  fold: { height: 40 },
  title: { fontSize: fontSize.small, lineHeight: 18 },
  bold: { fontWeight: '700' },
  busy: { opacity: 0 },
  // Over the title, so that nothing beside it moves.
  spinner: { position: 'absolute' },
});
