/*
 * Asks for up to eight new garments, puts them in the shared new-arrival store and draws them in
 * rows of four, either stacked or handed to `NewArrivalRotator` to take turns. The products live
 * in the store but the description is local state, so products that are already there show at
 * once, without a description until the answer comes.
 */
import chunk from 'lodash/chunk';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { scaleSize } from '@/common/ui/scaleSize';
import { HomeCommonTitle } from '@/common/ui/text/HomeCommonTitle';
import { rootStores } from '@/stores';
import { useSectionLoad } from '../../feed/feedHooks';
import type { SectionProps } from '../../feed/Section';
import { GarmentPicture } from '../GarmentPicture';
import { sectionStyles } from '../sectionStyles';
import { NewArrivalRotator } from './NewArrivalRotator';

interface Props extends SectionProps {
  /** The rows take turns, instead of standing one under the other. */
  isAnimated?: boolean;
}

export const HomeNewArrivalSection = observer(
  ({ navigation, type, onClick, isAnimated }: Props) => {
    const { collectionsNewArrivalStore: store } = rootStores;
    const [description, setDescription] = useState<string | null>();

    useSectionLoad(
      () =>
        ask(SERVICE_TYPES.newArrival.QUERY_CURRENT_ACTIVE_PRODUCTS, {
          filters: { only_clothing: true },
          per_page: 8,
        }),
      ({ current_active_new_products: answer }) => {
        // An answer without products empties the store's list, which hides the section here and
        // changes what other readers of the store see.
        store.newProducts = answer?.products ?? [];
        setDescription(answer?.title);
      },
      { isAwaited: true },
    );
    if (store.newProducts.length === 0) return null;

    // Shared by the title and the card. The optional `onClick` hears of the press before the
    // screen changes.
    function open() {
      onClick?.(type);
      navigation.navigate('NewArrivalHomeDetail');
    }

    // Eight products make two rows of four, while five make a row of four and a row of one.
    const rows = chunk(store.newProducts, 4).map((products, row) => (
      <View key={row} style={styles.row}>
        {products.map(({ catalogue_photos }, place) => (
          <GarmentPicture key={place} uri={catalogue_photos?.[0]?.giant_url} width={72} />
        ))}
      </View>
    ));

    return (
      <View>
        <HomeCommonTitle title="精品穿搭" description={description} onPress={open} />
        <Touchable aria-label="精品穿搭" style={[sectionStyles.card, styles.card]} onPress={open}>
          {isAnimated ? <NewArrivalRotator rows={rows} /> : rows}
        </Touchable>
      </View>
    );
  },
);

/**
 * The gap parts stacked rows only: the rotator is a single child of the card, so it has no effect
 * there.
 */
const styles = StyleSheet.create({
  card: { minHeight: scaleSize(140), padding: scaleSize(15), gap: 12 },
  row: { flexDirection: 'row', gap: scaleSize(8) },
});
