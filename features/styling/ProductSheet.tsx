/*
 * Provides the frame for a product in the bottom panel, and two sections to fill it with. The
 * frame waits for the needed answer before it shows the content, while the close button is there
 * in every state. The sections leave themselves out when the product has no data for them, so a
 * caller can place them without checking first.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ProductDetail } from '@/common/products/ProductDetail';
import { space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Icon } from '@/common/ui/pictures/Icon';
import type { NeededAnswer } from '@/common/useNeededAnswer';
import { ProductAttributes } from '@/features/product/kit/description/ProductAttributes';
import { SectionTitle } from '@/features/product/kit/SectionTitle';
import { ProductSizeChart } from '@/features/product/kit/sizes/ProductSizeChart';
import { rootStores } from '@/stores';

type Props = PropsWithChildren<{
  label: string;
  /** Without it nothing but a way out is drawn. */
  answer: NeededAnswer<unknown>;
  /**
   * Stands outside the scroll view and so stays in place. It is drawn only once the answer is
   * found.
   */
  footer?: ReactNode;
}>;

/** A product in the bottom panel: content that scrolls over a button that stays. */
export function ProductSheet({ label, answer, footer, children }: Props) {
  // Follows the window, so the sheet adapts when its size changes. A window 800 high gives a sheet
  // of 650.
  const { height } = useWindowDimensions();
  // The caller creates children and footer before this check, so building them must not rely on
  // the answer being there. The close button comes last so that it lies over the scrolling
  // content.
  return (
    <View role="dialog" aria-label={label} style={{ height: height - 150 }}>
      {answer.found ? (
        <>
          <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
          {footer}
        </>
      ) : (
        <Awaited answer={answer} gone="这件单品已经下架了" />
      )}
      <Touchable aria-label="关闭" style={styles.close} onPress={rootStores.panelStore.hide}>
        <Icon name="close" size={24} />
      </Touchable>
    </View>
  );
}

export function SizeChartSection({ product }: { product: ProductDetail }) {
  // Covers a missing list as well as an empty one. Without this check the title would stand over
  // nothing.
  if (!product.product_sizes?.length) return null;
  return (
    <View style={styles.section}>
      <SectionTitle title="尺码表" />
      <ProductSizeChart
        sizes={product.product_sizes}
        customerInfo={rootStores.currentCustomerStore.style}
      />
    </View>
  );
}

export function AttributesSection({ product }: { product: ProductDetail }) {
  // As with the sizes, no attributes means no title either.
  if (!product.attributes?.length) return null;
  return (
    <View style={styles.section}>
      <SectionTitle title="商品信息" />
      <ProductAttributes attributes={product.attributes} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: space.large },
  section: { marginHorizontal: space.medium },
  close: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
});
