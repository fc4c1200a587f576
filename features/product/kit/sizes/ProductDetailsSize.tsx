/*
 * Shows the size chips of a product, with a link to the size chart beside them and the fit advice
 * below. Choosing a size and opening the chart are both left to the caller's callbacks.
 * `shouldShowReasons` governs the link, the advice and the minimum height together, so an
 * accessory gets the chips alone.
 */
import { StyleSheet, View } from 'react-native';
import { guideTarget } from '@/common/guides/guideTargets';
import { space } from '@/common/theme';
import type { ProductSize, Size, SizeFit } from '@/features/tote-cart/kit/CartProduct';
import { FitMessageView } from '@/features/tote-cart/kit/panels/FitMessageView';
import { SizeSelector } from '@/features/tote-cart/kit/panels/SizeSelector';
import type { Maybe } from '@/stores/records';
import { SectionLink } from '../SectionTitle';

/** Of a garment's size area, and of the blank that stands there until the sizes are known. */
export const SIZE_AREA_HEIGHT = 123;

interface Props {
  productSizes: readonly ProductSize[];
  currentSize: Maybe<ProductSize>;
  realtimeRecommendedSize: Maybe<Size>;
  realtimeFitMessages: Maybe<readonly SizeFit[]>;
  lockMessage: Maybe<string>;
  /**
   * Subscribers get no link here, as the size table on the page has its own.
   */
  isSubscriber: boolean;
  /**
   * Without it the fit advice is left out, even for a garment.
   */
  hasStylesForRecommend: boolean;
  /** The link to the size chart and the fit advice, which an accessory has no use for. */
  shouldShowReasons: boolean;
  /** No link to the size chart. */
  hiddenRule: boolean;
  onSelect(size: ProductSize): void;
  pushToSizeChart(): void;
}

export function ProductDetailsSize({ currentSize, shouldShowReasons, ...props }: Props) {
  // The chips and the fit advice get the same pair, so both speak of the same chosen and
  // recommended size.
  const marks = { selectedSize: currentSize, recommendedSize: props.realtimeRecommendedSize };
  return (
    <View style={[styles.area, shouldShowReasons && styles.ofGarment]}>
      <View {...guideTarget('product sizes')} style={styles.row}>
        <SizeSelector
          {...marks}
          data={props.productSizes}
          style={styles.chips}
          didSelectedItem={props.onSelect}
        />
        {shouldShowReasons && !props.hiddenRule && !props.isSubscriber && (
          <View style={styles.link}>
            <SectionLink title="尺码表" onPress={props.pushToSizeChart} />
          </View>
        )}
      </View>
      {shouldShowReasons && props.hasStylesForRecommend && (
        <FitMessageView
          {...marks}
          lockMessage={props.lockMessage}
          fitMessages={props.realtimeFitMessages}
        />
      )}
    </View>
  );
}

/**
 * The garment height is a minimum: long advice makes the area grow, while short or absent advice
 * leaves it at 123, as high as the blank before it.
 */
const styles = StyleSheet.create({
  area: { paddingHorizontal: space.medium, paddingTop: 4, paddingBottom: space.medium },
  ofGarment: { minHeight: SIZE_AREA_HEIGHT },
  row: { flexDirection: 'row', gap: 8 },
  chips: { flex: 1 },
  link: { height: 36, justifyContent: 'center' },
});
