/*
 * Draws one star of a rating and reports the rating that a tap on it means. It keeps no state: the
 * parent owns `rating`.
 */
import { StyleSheet } from 'react-native';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { AppImage } from '../pictures/AppImage';
import { Touchable } from './Touchable';

interface Props {
  /** Counts from 0. */
  index: number;
  rating: number;
  onPress: (rating: number) => void;
}

export function RatingStarItem({ index, rating, onPress }: Props) {
  // A rating of 3 fills the stars at index 0, 1 and 2; 0 fills none.
  const picture =
    rating > index
      ? require('@/assets/images/rating/star_selected.svg')
      : require('@/assets/images/rating/star_normal.svg');

  // Only the star equal to the rating is checked, though the lower ones are filled too.
  return (
    <Touchable
      role="radio"
      aria-label={`${index + 1}星`}
      aria-checked={rating === index + 1}
      {...touchSlop(7)}
      style={styles.star}
      onPress={() => onPress(index + 1)}
    >
      <AppImage source={picture} style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  star: { marginHorizontal: 7 },
  picture: { width: 30, height: 30 },
});
