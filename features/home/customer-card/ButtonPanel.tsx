/*
 * Lays out a title, an optional message and a row of buttons, and passes a tapped button back to
 * the caller. It keeps no state and doesn't guard against a second tap, so callers do that in
 * `onClick`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Text } from '@/common/ui/text/Text';

/**
 * The label is also the React key, so two buttons of one panel can't share a `value`.
 */
export interface PanelButton {
  /** Its label, and the answer that the service gets. */
  value: string;
  type?: 'highLight';
}

/**
 * `Item` keeps the caller's own type: `onClick` gets the very object from `buttons`, with extra
 * fields such as a reminder's `act`.
 */
interface Props<Item> {
  title: string;
  message?: string;
  buttons: readonly Item[];
  onClick(item: Item): void;
  topComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A card's message over one or two buttons. */
export function ButtonPanel<Item extends PanelButton>({
  title,
  message,
  buttons,
  onClick,
  topComponent,
  style,
}: Props<Item>) {
  return (
    <View role="dialog" aria-label={title} style={[styles.panel, style]}>
      <View style={[styles.texts, !topComponent && styles.roomy]}>
        {topComponent}
        <Text style={styles.title}>{title}</Text>
        {!!message && <Text style={styles.message}>{message}</Text>}
      </View>
      <View style={styles.buttons}>
        {buttons.map((item) => (
          <Button
            key={item.value}
            title={item.value}
            isOutlined={item.type !== 'highLight'}
            style={styles.button}
            onPress={() => onClick(item)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * Two buttons take 90% of the width, and the other 10% is split into three equal gaps. A single
 * button ends up centred.
 */
const styles = StyleSheet.create({
  panel: { paddingBottom: space.large, backgroundColor: colors.white },
  texts: {
    flexGrow: 1,
    gap: 10,
    paddingHorizontal: 36,
    alignItems: 'center',
    justifyContent: 'center',
  },
  roomy: { gap: space.medium, paddingVertical: 32 },
  title: { fontSize: fontSize.title, fontWeight: '700', color: colors.text },
  message: { fontSize: fontSize.body, lineHeight: 22, color: colors.textSoft, textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
  button: { width: '45%', minWidth: 0, height: 36, paddingHorizontal: 0 },
});
