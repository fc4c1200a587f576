/*
 * Draws one recommended garment as a card: its photos to page through, a badge and a note laid
 * over them, and a footer. The pager keeps its own page and height, so turning a page redraws the
 * pager and not the card around it. News of a loaded picture goes up through `onPicture`.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radius, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Pager } from '@/common/ui/pictures/Pager';
import { DESIGN_WIDTH, scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { getPagerPixelWidth } from '@/features/product/kit/photos/pagerBox';
import type { PersonalRecommendItem } from '@/stores/catalogue/RecommendStore';
import { RecommendCardFooter } from './RecommendCardFooter';
import { RecommendKindBadge } from './RecommendKindBadge';

/**
 * Worked out once, when the module loads. The pager's pages need the width as a number, the same
 * as the card's.
 */
const CARD_WIDTH = scaleSize(DESIGN_WIDTH) - 40;

interface Props {
  item: PersonalRecommendItem;
  /**
   * Called for each photo that loads, so it can come several times for one card and must bear
   * that.
   */
  isOnTop: boolean;
  /** It shows the garment. */
  onPicture(): void;
}

/**
 * Memoized, so `onPicture` should be the same function at each drawing, or the card and its pager
 * are drawn anew every time. The note appears only when the flag is exactly false; an unknown
 * value shows nothing.
 */
export const RecommendCard = memo(({ item, isOnTop, onPicture }: Props) => (
  <View testID={isOnTop ? `top-card-${item.id}` : undefined} style={styles.card}>
    <View style={styles.photos}>
      <RecommendPhotoPager product={item.product} onPicture={onPicture} />
      <View style={styles.row}>
        <RecommendKindBadge kind={item.kind} isOnTop={isOnTop} />
        {item.is_first_time_recommended === false && (
          <Text style={styles.again}>曾推荐过此单品</Text>
        )}
      </View>
    </View>
    <RecommendCardFooter kind={item.kind} />
  </View>
));

type PhotoProps = Pick<PersonalRecommendItem, 'product'> & Pick<Props, 'onPicture'>;

/**
 * Apart from the card, so that a change of `isOnTop` doesn't redraw the photos. It fills the box
 * behind the badge's row, which lets touches through to it.
 */
const RecommendPhotoPager = memo(({ product, onPicture }: PhotoProps) => {
  const photos = product?.catalogue_photos ?? [];
  const [index, setIndex] = useState(0);
  // Zero until the first layout, so the photos have no height before the box has been measured.
  const [height, setHeight] = useState(0);
  return (
    <View
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <Pager
        pages={photos}
        width={CARD_WIDTH}
        windowSize={3}
        onPage={setIndex}
        renderPage={({ giant_url }) => (
          <AppImage
            source={{ uri: giant_url }}
            qWidth={getPagerPixelWidth()}
            resizeMode="contain"
            onLoad={onPicture}
            style={{ height }}
          />
        )}
      />
      {photos.length > 0 && <Text style={styles.counter}>{`${index + 1}/${photos.length}`}</Text>}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    flex: 1,
    width: CARD_WIDTH,
    // No taller than a photo and the footer need.
    maxHeight: CARD_WIDTH * 1.5 + 110,
    paddingTop: 10,
    borderRadius: radius.large,
    backgroundColor: colors.white,
    boxShadow: '0 1px 8px rgba(0, 0, 0, 0.12)',
  },
  photos: { flex: 1, justifyContent: 'flex-end' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.medium,
    paddingBottom: space.small,
    pointerEvents: 'none',
  },
  again: { marginLeft: 'auto', fontSize: 11, color: colors.textFaint },
  counter: {
    position: 'absolute',
    top: 5,
    right: 15,
    width: 35,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
});
