/*
 * Shows one side of a saved rating as a titled section with stars, tags or both.
 */
import { StyleSheet, View } from 'react-native';
import { TagRow } from '@/common/ui/buttons/TagRow';
import { Line } from '@/common/ui/Line';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { look } from '../parts/look';
import { RatingStar } from '../parts/RatingStar';
import { TITLE_WIDTH } from './questions/RatingQuestionRow';

interface Props {
  title: string;
  rating?: Maybe<number>;
  /** Says whether `texts` are likes or dislikes. */
  line?: string;
  texts?: Maybe<readonly string[]>;
}

/** One side of a saved rating. Nothing where she said nothing. */
export function StarAndRating({ title, rating, line, texts }: Props) {
  // A score of 0 counts as none, and so does an empty list.
  if (!rating && !texts?.length) return null;
  // Without stars the tags take their place beside the title. With both, the tags move below,
  // under `line`.
  return (
    <View style={look.section}>
      <Line at="top" />
      <View style={look.row}>
        <Text style={[look.title, styles.title]}>{title}</Text>
        {rating ? <RatingStar rating={rating} /> : <TagRow texts={texts} />}
      </View>
      {!!rating && !!texts?.length && (
        <>
          <Text style={look.note}>{line}</Text>
          <TagRow texts={texts} />
        </>
      )}
    </View>
  );
}

/**
 * Uses the width from the form's question rows, so titles line up alike on both screens.
 */
const styles = StyleSheet.create({
  title: { width: TITLE_WIDTH },
});
