/*
 * Picks one of two views from its props: a padded spinner, or a text above a name set between two
 * short rules. The only state is the quotation, which is used when no message is given.
 */
import sample from 'lodash/sample';
import { useState } from 'react';
import { Dimensions, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { device } from '@/platform/device/device';
import { Spinner } from '../../ui/motion/Spinner';
import { Text } from '../../ui/text/Text';
import { wisdomList } from './wisdomList';

interface Props {
  isMore?: boolean;
  /** The list then has a spinner of its own. */
  filtersRefresh?: boolean;
  /** In place of a quotation. A `name` alone makes a plain end line. */
  message?: { wisdom?: string; name: string };
  style?: StyleProp<ViewStyle>;
}

/** Ends a list: a spinner while more may come, then a quotation. */
export function AllLoadedFooter({ isMore, filtersRefresh, message, style }: Props) {
  // Drawn once per mount, so that the quotation doesn't change whenever the list renders again.
  const [quotation] = useState(() => sample(wisdomList) ?? wisdomList[0]);
  // During a filter reload the spinner is left out even if more may come, so the end line is drawn
  // instead.
  if (isMore && !filtersRefresh) {
    return (
      <View style={[styles.waiting, style]}>
        <Spinner size={30} />
      </View>
    );
  }

  const { wisdom, name } = message ?? quotation;
  // A window 320 wide gets size 10, a wider one 12.
  const size = { fontSize: Dimensions.get('window').width > 320 ? 12 : 10 };
  // The Times faces are used by their iOS names. Elsewhere the quotation is set in bold italics
  // and the name stays plain.
  const hasTimes = device.os === 'ios';
  return (
    <View testID="all-loaded" style={[styles.footer, style]}>
      {!!wisdom && (
        <Text style={[styles.text, size, hasTimes ? styles.timesItalic : styles.italic]}>
          {wisdom}
        </Text>
      )}
      <View style={styles.signature}>
        <View style={styles.rule} />
        <Text style={[styles.text, size, hasTimes && styles.times]}>{name}</Text>
        <View style={styles.rule} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', padding: 20 },
  footer: { width: '100%', paddingTop: 27, paddingBottom: 31, paddingHorizontal: 10, gap: 3 },
  text: { lineHeight: 20, color: '#b4b4b4', textAlign: 'center' },
  italic: { fontStyle: 'italic', fontWeight: '700' },
  timesItalic: { fontFamily: 'TimesNewRomanPS-BoldItalicMT' },
  times: { fontFamily: 'TimesNewRomanPSMT' },
  signature: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  rule: { width: 30, height: 1, backgroundColor: '#d8d8d8' },
});
