/*
 * Draws the badges of one delivery option in a row: the first has rounded left corners, the later
 * ones rounded right corners. Text and colours come with each badge, while the border's width is
 * the caller's.
 */
import { StyleSheet, View } from 'react-native';
import { colors, radius } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { ExpressOption } from './ExpressOption';

interface Props {
  tags: ExpressOption['btn_tags'];
  borderWidth: number;
}

/** An express option's badges, joined to one strip. */
export function ExpressTags({ tags, borderWidth }: Props) {
  // Without tags the row is still drawn, but empty. A badge without a border colour keeps a
  // transparent border of the same width, so it lines up with its bordered neighbours.
  return (
    <View style={styles.strip}>
      {tags?.map(({ title, title_color, bg_color, border_color }, place) => (
        <Text
          key={place}
          style={[
            styles.tag,
            place === 0 ? styles.first : styles.later,
            {
              borderWidth,
              borderColor: border_color ?? 'transparent',
              backgroundColor: bg_color ?? undefined,
              color: title_color ?? colors.textSoft,
            },
          ]}
        >
          {title}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row' },
  tag: { paddingHorizontal: 4, fontSize: 10, lineHeight: 15 },
  first: { borderTopLeftRadius: radius.small, borderBottomLeftRadius: radius.small },
  later: { borderTopRightRadius: radius.small, borderBottomRightRadius: radius.small },
});
