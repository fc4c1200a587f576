import { StyleSheet, View } from 'react-native';
import { space } from '@/common/theme';
import type { Maybe } from '@/stores/records';
import { SectionLink, SectionTitle, sectionFrame } from '../SectionTitle';
import type { MeasuredSize } from './getSizeTable';
import { ProductSizeChart } from './ProductSizeChart';

interface Props {
  productSizes: Maybe<readonly MeasuredSize[]>;
  isAccessory: boolean;
  isSubscriber: boolean;
  hidden: boolean;
  pushToSizeChart(): void;
}

/** The size table on the page itself. Others than subscribers find a link in the size area. */
export function ProductSimplifiedSizeChart({ productSizes, ...props }: Props) {
  if (!productSizes || props.isAccessory) return null;
  // Without its content the closing line lies on that of the section before.
  if (!props.isSubscriber || props.hidden) return <View style={[sectionFrame, styles.empty]} />;
  return (
    <View style={sectionFrame}>
      <SectionTitle title="商品尺码">
        <SectionLink title="查看详细信息" onPress={props.pushToSizeChart} />
      </SectionTitle>
      <ProductSizeChart sizes={productSizes} style={styles.chart} />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { marginTop: -1 },
  chart: { marginBottom: space.large },
});
