/*
 * Draws five small stars in a row, filled up to the given rating, under one spoken label.
 */
import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { look } from './look';

/** Stars to read, not to tap. */
export function RatingStar({ rating }: { rating: number }) {
  // A star is filled when its number isn't above the rating: 3 fills three, and 3.5 fills three
  // too, as there are no halves.
  return (
    <View role="img" aria-label={`${rating}星`} style={[look.row, styles.stars]}>
      {[1, 2, 3, 4, 5].map((star) => (
        <AppImage
          key={star}
          source={
            star <= rating
              ? require('@/assets/images/rating/star_selected.svg')
              : require('@/assets/images/rating/star_normal.svg')
          }
          style={styles.star}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stars: { gap: 6 },
  star: { width: 18, height: 18 },
});
