/*
 * Lists the products worn together with the current one, and opens a product's detail page on a
 * tap. A single product gets a wide row with an arrow, while two or more go into a pager with
 * three cards to a page. The pager reports its page into local state, which the page marks read.
 * Cards and row share `open` for navigation and tracking, and `Names` for their texts.
 */
import chunk from 'lodash/chunk';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { getThumbnailUrl } from '@/common/products/ProductDetail';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { PageMarks } from '@/common/ui/pictures/PageMarks';
import { Pager } from '@/common/ui/pictures/Pager';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { Column } from '@/common/viewability/Column';
import { updateViewableItemStatus } from '@/common/viewability/viewabilityTracker';
import type { KnownProduct } from '@/stores/product/CardProduct';
import type { Maybe } from '@/stores/records';
import { SectionTitle, sectionFrame } from '../SectionTitle';

/**
 * Tied to the card sizes: three cards of 103 and two gaps of 16 make 341, just within the pager's
 * width of 343 (375 - 32), all before scaling. Another count needs other widths.
 */
const PER_PAGE = 3;

interface Props {
  otherProducts: Maybe<readonly KnownProduct[]>;
  /**
   * Not used for drawing, only handed on to the detail page.
   */
  inSwap: boolean;
  navigation: Pick<AppNavigation, 'push'>;
}

/** What else the model wears in a product's photos. */
export function OtherProducts({ otherProducts, inSwap, navigation }: Props) {
  const [page, setPage] = useState(0);
  // Null and an empty list both leave `first` undefined, and then nothing is drawn. Whether
  // `second` exists chooses between the pager and the wide row.
  const [first, second] = otherProducts ?? [];
  if (!first) return null;
  // Seven products make pages of 3, 3 and 1.
  const pages = chunk(otherProducts, PER_PAGE);

  function open(item: KnownProduct, index: number) {
    // One column value goes to both the route and the tracker, so that the opened page and the
    // record of the tap name the same source.
    const [{ id }, column] = [item, Column.Outfits];
    navigation.push('Details', { item, column, inSwap });
    updateViewableItemStatus(id, { id, pushToDetail: true }, { column, index });
  }

  // Cards have a fixed width, so a last page with one or two products fills from the left and
  // leaves the rest empty.
  const renderPage = (products: KnownProduct[]) => (
    <View style={styles.page}>
      {products.map((product, index) => (
        <Touchable key={index} style={styles.card} onPress={() => open(product, index)}>
          <AppImage
            source={{ uri: getThumbnailUrl(product) }}
            description=""
            style={styles.cardPhoto}
          />
          <Names product={product} />
        </Touchable>
      ))}
    </View>
  );

  // The marks need a second page, so they first appear with four products. Two or three fit on one
  // page and get a pager without marks.
  return (
    <View testID="other-products" style={[sectionFrame, styles.section]}>
      <SectionTitle title="模特穿搭" />
      {second ? (
        <Pager
          pages={pages}
          width={scaleSize(375 - 32)}
          windowSize={2}
          renderPage={renderPage}
          onPage={setPage}
        />
      ) : (
        <Touchable activeOpacity={0.65} style={styles.row} onPress={() => open(first, 0)}>
          <AppImage
            source={{ uri: getThumbnailUrl(first) }}
            description=""
            style={styles.rowPhoto}
          />
          <View style={styles.rowNames}>
            <Names product={first} />
          </View>
          <Icon name="arrow-forward" color="#ccc" />
        </Touchable>
      )}
      {pages.length > 1 && (
        <PageMarks
          count={pages.length}
          current={page}
          height={6}
          color="#d8d8d8"
          activeColor={colors.text}
          style={styles.marks}
        />
      )}
    </View>
  );
}

/**
 * Returns a fragment, so the two lines are laid out by whatever holds them: a card stacks them
 * directly, and the wide row sets them 4 apart. The brand line keeps its height when there is no
 * brand.
 */
function Names({ product }: { product: KnownProduct }) {
  return (
    <>
      <Text numberOfLines={1} style={styles.brand}>
        {product.brand?.name}
      </Text>
      <Text numberOfLines={1} style={styles.title}>
        {product.title}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: space.large },
  page: { flexDirection: 'row', gap: scaleSize(16) },
  card: { width: scaleSize(103) },
  cardPhoto: { height: scaleSize(156), marginBottom: space.small, backgroundColor: colors.wash },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.medium },
  rowPhoto: { width: scaleSize(80), height: scaleSize(120), backgroundColor: colors.wash },
  rowNames: { flex: 1, gap: 4 },
  brand: { height: 18, fontSize: 13, lineHeight: 18, fontWeight: '700', color: colors.text },
  title: { fontSize: fontSize.small, lineHeight: 18, color: colors.textFaint },
  marks: { position: 'relative', bottom: 0, marginTop: space.medium },
});
