/*
 * Renders a stylist's HTML in the body style, with missing text treated as empty.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { RichText } from '@/common/ui/text/RichText';
import type { Maybe } from '@/stores/records';

/** What a stylist wrote, with her emphases. */
export function StylistText({ html }: { html: Maybe<string> }) {
  return <RichText html={html ?? ''} textStyle={styles.text} tagStyles={TAG_STYLES} />;
}

const styles = StyleSheet.create({
  text: { fontSize: fontSize.body, lineHeight: 24, color: colors.textSoft },
  bold: { fontWeight: '700', color: colors.text },
  slanted: { fontStyle: 'italic' },
});

/**
 * Kept outside the component, so each render hands RichText the same object. A tag that isn't
 * listed gets no style from here.
 */
const TAG_STYLES = { strong: styles.bold, b: styles.bold, em: styles.slanted, i: styles.slanted };
