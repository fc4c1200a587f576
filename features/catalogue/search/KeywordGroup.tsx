/*
 * Draws a titled group of keyword tags that wrap into rows, up to a given number of rows. The
 * owner holds the keywords and acts on the presses, and the clear button appears only if the owner
 * passes a handler for it.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { clip } from '@/platform/views/clip';

const TAG_HEIGHT = 28;
/**
 * Used between the columns and, as each tag's bottom margin, between the rows, so one row takes 28
 * + 10 = 38.
 */
const TAG_GAP = 10;

interface Props {
  title: string;
  /**
   * May hold duplicates: each keyword is drawn once, at its first place, which also keeps the
   * React keys unique.
   */
  keywords: readonly string[];
  /** The tags that don't fit into this many rows are cut off. */
  rows: number;
  onSelect(keyword: string): void;
  onClear?(): void;
}

/**
 * The tags may grow to `rows` times 38. With 2 rows that is 76, which ends just below the second
 * row's margin, so no sliver of a third row shows. Fewer tags take less height.
 */
export function KeywordGroup({ title, keywords, rows, onSelect, onClear }: Props) {
  return (
    <View role="group" aria-label={title} style={styles.group}>
      <View style={styles.titleRow}>
        <Text style={styles.title}>{title}</Text>
        {onClear && (
          <Touchable aria-label="clear search history" {...touchSlop(12)} onPress={onClear}>
            <Icon name="trash" size={17} color={colors.textFaint} />
          </Touchable>
        )}
      </View>
      <View style={[styles.tags, clip, { maxHeight: rows * (TAG_HEIGHT + TAG_GAP) }]}>
        {[...new Set(keywords)].map((keyword) => (
          <Touchable key={keyword} style={styles.tag} onPress={() => onSelect(keyword)}>
            <Text numberOfLines={1} style={styles.keyword}>
              {keyword}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The maximum width keeps a long keyword within the row, where it is cut to one line. The radius
 * is half the height, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  group: { marginTop: 20, paddingHorizontal: 16 },
  titleRow: {
    marginBottom: 14,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { fontSize: 14, fontWeight: '600', color: colors.text },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: TAG_GAP },
  tag: {
    height: TAG_HEIGHT,
    maxWidth: '100%',
    marginBottom: TAG_GAP,
    paddingHorizontal: 14,
    justifyContent: 'center',
    borderRadius: TAG_HEIGHT / 2,
    backgroundColor: colors.wash,
  },
  keyword: { fontSize: 12, color: colors.textSoft },
});
