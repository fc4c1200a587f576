/*
 * Draws the part that the two kinds of look card share: the framed tiles, the guide heading and
 * the look's description. The wrapping card passes in its own tile styles, while the taps go to
 * the `actions` that the screen made once for its whole list.
 */
import { StyleSheet, View } from 'react-native';
import type { Look } from '@/common/products/looks/Look';
import {
  LookSwiperTiles,
  type LookSwiperTilesProps,
} from '@/common/products/looks/LookSwiperTiles';
import { colors } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { LookActions } from './useLookActions';

export interface LookCardProps {
  look: Look;
  index: number;
  actions: LookActions;
}

/**
 * The index is left out because the wrapping card uses it up itself, for a badge or a heading.
 */
type Props = Omit<LookCardProps, 'index'> &
  Pick<LookSwiperTilesProps, 'mainProductStyle' | 'tagStyle'>;

/** A look in its frame, with the stylist's advice under it. */
export function FramedLook({ look, actions, ...tileStyles }: Props) {
  // The tile styles are spread first, so the props named after them win. The tiles' press handler
  // gets just the product, and the look is added here because openProduct reports the look's id
  // with the tap.
  return (
    <View testID={`look-${look.id}`}>
      <View style={styles.frame}>
        <LookSwiperTiles
          {...tileStyles}
          data={look}
          style={styles.tiles}
          column={actions.column}
          showCloset
          useLookMainPhoto
          onPress={(product) => actions.openProduct(product, look)}
          onChangeCollocation={actions.countArrowTap}
        />
      </View>
      <View style={styles.heading}>
        <AppImage
          source={require('@/assets/images/looks/dress.svg')}
          description=""
          style={styles.dress}
        />
        <Text style={styles.title}>搭配指南</Text>
      </View>
      <Text style={styles.advice}>{look.description}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    marginHorizontal: scaleSize(10),
    borderWidth: 1,
    borderColor: colors.line,
    borderTopRightRadius: 30,
    borderBottomLeftRadius: 30,
    backgroundColor: colors.white,
  },
  tiles: { height: scaleSize(395) },
  heading: {
    marginTop: 18,
    marginHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  dress: { width: 16, height: 16 },
  title: { fontSize: 14, fontWeight: '700', color: colors.text },
  advice: {
    marginTop: 8,
    marginHorizontal: 16,
    fontSize: 13,
    lineHeight: 22,
    color: colors.textSoft,
  },
});
