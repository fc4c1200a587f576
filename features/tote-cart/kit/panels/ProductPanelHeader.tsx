/*
 * Tells at the head of a panel which product it is about, by photo, brand, title, slots and tags.
 * Fields that are missing are left blank or replaced, so it can be drawn from a listed product
 * before the rest has loaded. The callbacks switch parts on: `cancel` brings the cross, and
 * `onPhotoPress` makes the photo a button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { RentalProduct } from '@/stores/product/CardProduct';
import type { Asked, Maybe, Some } from '@/stores/records';
import { kindByType, SLOT_NAMES, slotsOf } from '../slotPools';
import { PanelCloseButton } from './PanelCloseButton';

/**
 * Names just the fields that the header reads, so that a listed product and a cart product both
 * fit without being converted.
 */
type PanelProduct = Pick<RentalProduct, 'title' | 'catalogue_photos'> &
  Asked<{ brand: Asked<{ name: string }> }> &
  Some<{
    type: string;
    tote_slot: number;
    hanging_photos: readonly Asked<{ medium_url: string }>[];
    tags: readonly Asked<{ title: string; font_color: string; bg_color: string }>[];
  }>;

interface Props {
  product: Maybe<PanelProduct>;
  /** Without it there is no close button. */
  cancel?(): void;
  /**
   * Only a preference: without a hanging photo the catalogue photo is used.
   */
  useHangingPhoto?: boolean;
  onPhotoPress?(): void;
  /** Stands under the title. */
  children?: ReactNode;
}

export function ProductPanelHeader({
  product,
  cancel,
  useHangingPhoto,
  onPhotoPress,
  children,
}: Props) {
  // Only the first hanging photo is looked at. The result may be false, undefined, null or empty,
  // and the `||` below treats them all as no photo.
  const hanging = useHangingPhoto && product?.hanging_photos?.[0]?.medium_url;
  // With neither photo this is undefined, and the picture keeps its 60 by 90 box in the wash
  // colour, so the texts beside it don't move.
  const uri = hanging || product?.catalogue_photos?.[0]?.giant_url;
  // The slot count shows only when a product takes more than one. If `slotsOf` gives 2, a divider
  // and the count follow the title; if it gives 1, neither does. The photo gets its button role
  // only with a handler, so that a screen reader doesn't announce a button that does nothing.
  return (
    <View style={styles.header}>
      <Touchable
        role={onPhotoPress && 'button'}
        aria-label={product?.title ?? undefined}
        disabled={!onPhotoPress}
        onPress={onPhotoPress}
      >
        <AppImage source={{ uri }} style={styles.photo} />
      </Touchable>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.brand}>
          {product?.brand?.name}
        </Text>
        <View style={styles.row}>
          <Text numberOfLines={2} style={[styles.small, styles.title]}>
            {product?.title}
          </Text>
          {slotsOf(product) > 1 && (
            <>
              <View style={styles.divider} />
              <Text style={[styles.small, styles.slots]}>
                占{product?.tote_slot}个{SLOT_NAMES[kindByType(product)]}
              </Text>
            </>
          )}
        </View>
        {children}
        <View style={[styles.row, styles.tags]}>
          {product?.tags?.map(({ title, font_color, bg_color }, place) => (
            <Text
              key={place}
              style={[
                styles.tag,
                { color: font_color ?? colors.textSoft, backgroundColor: bg_color ?? colors.wash },
              ]}
            >
              {title}
            </Text>
          ))}
        </View>
      </View>
      {cancel && <PanelCloseButton onPress={cancel} />}
    </View>
  );
}

/**
 * The right padding of 48 keeps the texts clear of the close button lying over the header, which
 * is 24 of icon with 12 of padding on either side. `title` may shrink and `slots` may not, so a
 * long title wraps while the count stays whole.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 12, padding: space.medium, paddingRight: 48 },
  photo: { width: 60, height: 90, backgroundColor: colors.wash },
  texts: { flex: 1, gap: space.small, justifyContent: 'center' },
  brand: { fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  small: { fontSize: fontSize.small, color: colors.textSoft },
  title: { flexShrink: 1 },
  slots: { flexShrink: 0 },
  divider: { width: 1, height: 10, backgroundColor: '#d8d8d8' },
  tags: { flexWrap: 'wrap', gap: 4 },
  tag: { paddingHorizontal: 5, paddingVertical: 2, borderRadius: radius.small, fontSize: 10 },
});
