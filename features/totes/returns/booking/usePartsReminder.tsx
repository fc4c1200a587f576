/*
 * Holds back a step of the return until she has been reminded of loose parts, such as belts, that
 * belong to the pieces. The hook asks for the parts when the form renders, so the answer is
 * usually at hand when the returned function is called. That function either runs the step
 * directly or shows an alert whose button runs it. Parts of this tote and those left from earlier
 * ones are listed in separate sections.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_UNRETURN_TOTE_PARTS } from '@/api/groups/totes';
import { colors, space } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useAnswer } from '@/common/useAnswer';
import type { Answer, Maybe, Member } from '@/stores/records';
import { mainButton, showAlert } from '../../parts/alerts';
import { toteLook } from '../../parts/toteLook';
import { returnLook } from '../parts/returnLook';

type Parts = Member<Answer<typeof QUERY_UNRETURN_TOTE_PARTS, 'unreturn_tote_parts'>, 'current'>;

/** Returns a function that runs a step. The first time it reminds her of belts and the like. */
export function usePartsReminder(toteId: Maybe<number>) {
  // A missing tote id is sent as an empty string.
  const answer = useAnswer(SERVICE_TYPES.totes.QUERY_UNRETURN_TOTE_PARTS, {
    tote_id: toteId ?? '',
  });
  // Both groups are undefined until an answer is there, which the function below treats like
  // having no parts.
  const { current, history } = answer?.unreturn_tote_parts ?? {};
  // A ref, because nothing on screen depends on it: setting it causes no render, and a function
  // returned by an earlier render still reads the present value.
  const isConfirmed = useRef(false);

  return (step: () => void) => {
    // One group is enough for a reminder. With 0 current and 2 earlier parts this is 2, and only
    // the second section shows, without a dividing line.
    const hasParts = current?.product_parts?.length || history?.product_parts?.length;
    if (!hasParts || isConfirmed.current) return step();
    showAlert({
      messageComponent: (
        <ScrollView alwaysBounceVertical={false} style={styles.area}>
          <Section
            title="归还衣箱时，请不要遗漏以下商品的配件，以免影响新衣箱发出"
            parts={current}
          />
          <Section
            title="之前衣箱遗留商品配件"
            parts={history}
            hasLine={!!current?.product_parts?.length}
          />
        </ScrollView>
      ),
      cancel: mainButton('好的', () => {
        // Set only by the button, so an alert that goes away without it comes up again at the next
        // attempt. Once set, a repeated attempt runs its step directly.
        isConfirmed.current = true;
        step();
      }),
    });
  };
}

function Section({
  title,
  parts,
  hasLine,
}: {
  title: string;
  parts: Maybe<Parts>;
  hasLine?: boolean;
}) {
  // Lets the caller pass both groups without checking them; an empty one leaves no title behind.
  if (!parts?.product_parts?.length) return null;
  return (
    <View style={[styles.section, hasLine && styles.divided]}>
      <Text style={toteLook.title}>{title}</Text>
      {parts.product_parts.map(({ product_title, part_titles }, row) => (
        <View key={row} style={[toteLook.row, styles.row]}>
          <Text numberOfLines={1} style={[toteLook.note, toteLook.fill]}>
            • {product_title}
          </Text>
          <View style={[styles.row, styles.tags]}>
            {part_titles?.map((name, place) => (
              <Text key={place} style={styles.tag}>
                {name}
              </Text>
            ))}
          </View>
        </View>
      ))}
      {!!parts.bag_tips && <Text style={returnLook.hint}>* {parts.bag_tips}</Text>}
    </View>
  );
}

/**
 * `tags` runs in reverse, so the first part name stands at the right edge and further ones go to
 * its left.
 */
const styles = StyleSheet.create({
  area: { maxHeight: scaleSize(400), paddingHorizontal: space.small },
  section: { gap: 10, paddingTop: space.small, paddingBottom: 20 },
  divided: { paddingTop: 20, borderTopWidth: 1, borderColor: colors.line },
  row: { gap: 6 },
  tags: { flexDirection: 'row-reverse' },
  tag: {
    paddingHorizontal: 6,
    fontSize: 11,
    lineHeight: 18,
    color: colors.accent,
    backgroundColor: colors.tint,
  },
});
