import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RatingStarItem } from './RatingStarItem';

const STARS = [0, 1, 2, 3, 4];

interface Props {
  /** The rating at first, and again whenever this changes. */
  defaultRating?: number | null;
  /** Told each new rating, 1 to 5. */
  setRatingNum?: (rating: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Five stars to choose a rating with. She can change it, but not take it back. */
export function RatingStars({ defaultRating, setRatingNum, style }: Props) {
  const [rating, setRating] = useState(defaultRating);
  const [lastDefault, setLastDefault] = useState(defaultRating);
  if (!Object.is(defaultRating, lastDefault)) {
    setLastDefault(defaultRating);
    setRating(defaultRating);
  }

  function choose(chosen: number) {
    if (chosen === rating) return;
    setRating(chosen);
    setRatingNum?.(chosen);
  }

  return (
    <View role="radiogroup" style={[styles.row, style]}>
      {STARS.map((index) => (
        <RatingStarItem key={index} index={index} rating={rating ?? 0} onPress={choose} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginTop: 24, marginBottom: 40 },
});
