/*
 * Lays out the privacy policy as one scrolling page: title, date, and then each section's heading
 * above its rows. The rows are HTML strings that RichText renders. Of their tags, span is the one
 * given a style here: its text comes out bold and black, in contrast to the softer colour around
 * it. Titles and rows are their own React keys, so titles have to differ from each other, and so
 * do the rows within a section.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { RichText } from '@/common/ui/text/RichText';
import { Text } from '@/common/ui/text/Text';
import {
  PRIVACY_POLICY_DATE,
  PRIVACY_POLICY_TITLE,
  privacyPolicySections,
} from './privacyPolicySections';

export function PrivacyPolicyContent() {
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text style={styles.title}>{PRIVACY_POLICY_TITLE}</Text>
      <Text style={styles.date}>{PRIVACY_POLICY_DATE}</Text>
      {privacyPolicySections.map(({ title, rows }) => (
        <View key={title}>
          <Text role="heading" style={styles.heading}>
            {title}
          </Text>
          {rows.map((row) => (
            <RichText
              key={row}
              html={row}
              style={styles.row}
              textStyle={styles.text}
              tagStyles={{ span: styles.emphasis }}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 15 },
  title: { marginTop: 10, fontSize: 20, fontWeight: '500', lineHeight: 40, color: 'black' },
  date: { marginBottom: 20, color: colors.textFaint },
  heading: { fontSize: 15, fontWeight: '500', lineHeight: 40, color: colors.text },
  row: { marginBottom: 15 },
  text: { fontSize: fontSize.body, lineHeight: 24, color: colors.textSoft },
  emphasis: { fontWeight: '700', lineHeight: 24, color: 'black' },
});
