/*
 * Stacks a mark for success or failure, a title and an optional note, button and further children,
 * centred from the top down.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '../../theme';
import { Button, type ButtonProps } from '../buttons/Button';
import { AppImage } from '../pictures/AppImage';
import { Text } from '../text/Text';

type Props = PropsWithChildren<{
  title: string;
  /**
   * Left out when null or empty, together with its margin.
   */
  note?: string | null;
  isFailure?: boolean;
  /**
   * Both the width and the height of the mark.
   */
  markSize?: number;
  /** The way on. */
  button?: ButtonProps;
}>;

/** Fills a screen that says how something ended. */
export function Outcome({ title, note, isFailure, markSize = 64, button, children }: Props) {
  // Each `require` has a literal path because the bundler resolves it at build time; a path put
  // together from `isFailure` would not be found.
  const mark = isFailure
    ? require('@/assets/images/alert/fail.svg')
    : require('@/assets/images/alert/contract_success.svg');
  // `isOutlined` stands before the spread, so `button` can turn it off, but a `style` in `button`
  // is replaced.
  return (
    <View style={styles.page}>
      <AppImage source={mark} description="" style={{ width: markSize, height: markSize }} />
      <Text style={styles.title}>{title}</Text>
      {!!note && <Text style={styles.note}>{note}</Text>}
      {button && <Button isOutlined {...button} style={styles.button} />}
      {children}
    </View>
  );
}

/**
 * The title's `minHeight` equals its line height, so an empty title still holds its line and
 * nothing below moves up.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', paddingTop: 56 },
  title: {
    marginTop: space.medium,
    fontSize: fontSize.title,
    minHeight: 26,
    lineHeight: 26,
    fontWeight: '700',
    color: colors.text,
  },
  note: {
    width: 250,
    marginTop: space.small,
    fontSize: fontSize.small,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.textFaint,
  },
  button: { marginTop: 40 },
});
