/*
 * Puts her own measures above the product's size chart, with a tip and a picture for the category
 * below. The product's sizes and the first recommendation come with the route; her measures come
 * from the stores, and as an observer the screen renders again when those change. To edit, she
 * goes to another screen, which is handed a function that asks for a new recommendation.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { requireSignIn } from '@/common/requireSignIn';
import { colors, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { rootStores } from '@/stores';
import { l10nChartSize } from '@/stores/product/sizeNames';
import { SectionTitle } from '../kit/SectionTitle';
import { FIT_COLOR, MeasureTable } from '../kit/sizes/MeasureTable';
import { ProductSizeChart } from '../kit/sizes/ProductSizeChart';
import { getOwnMeasures } from './getOwnMeasures';

/** By the category's name. */
const PICTURES = new Map<unknown, number>([
  ['dresses', require('@/assets/images/size_chart/dress.webp')],
  ['jackets', require('@/assets/images/size_chart/jacket.webp')],
  ['pants', require('@/assets/images/size_chart/trousers.webp')],
  ['skirts', require('@/assets/images/size_chart/skirt.webp')],
  ['tops', require('@/assets/images/size_chart/top.webp')],
  ['sweaters', require('@/assets/images/size_chart/top.webp')],
  ['shorts', require('@/assets/images/size_chart/shorts.webp')],
  ['suits', require('@/assets/images/size_chart/suit.webp')],
]);

/** Her own measures beside those of each size of a product. */
export default observer(({ navigation, route }: ScreenProps<'SizeChart'>) => {
  const { id, productSizes, category } = route.params;
  const { currentCustomerStore, userPersonaStore } = rootStores;
  const { style } = currentCustomerStore;
  // The route gives only the starting value. After a refresh the answer's value stands, and the
  // route's is not read again.
  const [recommendedSize, setRecommendedSize] = useState(route.params.realtimeRecommendedSize);
  // Set by the size chart through its callback. Until that reports true, the tip about the size
  // system may show instead.
  const [inTolerance, setInTolerance] = useState(false);
  const onRefreshSizeChart = useLoad(async () => {
    const document = SERVICE_TYPES.products.QUERY_REALTIME_RECOMMENDED_SIZE_AND_PRODUCT_SIZES;
    const data = await ask(document, { id });
    // An answer without a recommendation clears the earlier one, so a size that was worked out
    // from old measures doesn't stay marked.
    setRecommendedSize(data.realtime_product_recommended_size_and_product_sizes?.recommended_size);
  });

  // The wrapping and flattening gives a list whether userSize is a single answer or already a
  // list. Without any answers the list holds one undefined.
  const own = getOwnMeasures(style, [userPersonaStore.portraitAnswers?.userSize].flat());
  // Judged by the first size alone, for the whole chart. Without sizes there is no system, and so
  // no tip about it.
  const sizeSystem = l10nChartSize(productSizes?.[0]?.size?.abbreviation)?.type;
  // The map takes keys of unknown type, so a missing category can be looked up too. It finds
  // nothing, and the picture's section is left out.
  const picture = PICTURES.get(category?.name);

  function edit() {
    if (!requireSignIn()) return;
    // All three are needed for the shorter way to OnlyStyle. With height and weight but no bra
    // size she goes to BasicSize. Both screens get the same refresh function.
    if (style.height_inches && style.weight && style.bra_size) {
      navigation.navigate('OnlyStyle', { styleIncomplete: true, onRefreshSizeChart });
    } else navigation.navigate('BasicSize', { onRefreshSizeChart });
  }

  // Her measures serve as the header and as the only row, so titles and values can't get out of
  // step. The two tips exclude each other, and the one about her range comes first.
  return (
    <TitledScreen title="尺码表">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <SectionTitle title="我的尺码">
          <Touchable onPress={edit} {...touchSlop(12)}>
            <Text style={styles.edit}>编辑</Text>
          </Touchable>
        </SectionTitle>
        <MeasureTable header={own} rows={[own]} />

        <SectionTitle title="商品尺码" />
        <ProductSizeChart
          sizes={productSizes}
          customerInfo={style}
          recommendedSize={recommendedSize}
          inToleranceCallback={setInTolerance}
        />
        {inTolerance && (
          <Text style={styles.tip}>
            <Text style={styles.star}>*</Text>Tips: <Text style={styles.dot}>•</Text>{' '}
            表示你的个人尺码在数据范围内
          </Text>
        )}
        {!inTolerance && !!sizeSystem && (
          <Text style={styles.tip}>{`*Tips: 商品是${sizeSystem}，可能比中国尺码略微偏大`}</Text>
        )}

        {!!picture && (
          <>
            <SectionTitle title="尺码图示" />
            <AppImage source={picture} description="尺码图示" style={styles.picture} />
          </>
        )}
      </ScrollView>
    </TitledScreen>
  );
});

/**
 * The dot in the tip takes its colour from the measure table's own constant, so the two stay
 * alike.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: space.medium, paddingBottom: 32 },
  edit: { fontSize: 13, color: colors.accent },
  tip: { marginTop: 12, fontSize: 11, lineHeight: 16, color: colors.textFaint },
  star: { color: colors.accent },
  dot: { fontSize: 14, color: FIT_COLOR },
  picture: { alignSelf: 'center', width: scaleSize(325), height: scaleSize(210) },
});
