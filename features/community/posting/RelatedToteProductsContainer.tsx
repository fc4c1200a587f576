/*
 * Lets her pick further garments of the tote and hands the picked ones to the screen that opened
 * this one. Garments that are already linked are not offered but count towards the limit. The
 * choice stays local until the button is pressed.
 */
import differenceBy from 'lodash/differenceBy';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { BottomButton } from '../BottomButton';
import type { PostedItem } from './DraftPhoto';
import { RelatedToteProductItem } from './totes/toteRows';

/** Links further items of a tote to a post. */
export default function RelatedToteProductsContainer({
  navigation,
  route,
}: ScreenProps<'RelatedToteProducts'>) {
  const { toteProducts, relatedToteProducts: linked, maxLength } = route.params;
  const [chosen, setChosen] = useState<PostedItem[]>([]);
  const toast = (text: string) => rootStores.appStore.showToastWithOpacity(text);

  // Items are compared by identity, which works because the rows pass on the very objects from the
  // route params. With a `maxLength` of 5 and 2 linked, a fourth choice is refused, but taking one
  // back always works.
  function toggle(item: PostedItem) {
    if (chosen.includes(item)) setChosen(chosen.filter((other) => other !== item));
    else if (linked.length + chosen.length < maxLength) setChosen([...chosen, item]);
    else toast('你最多只能关联5个商品');
  }

  // Passes on only the new choices, not those linked before.
  function link() {
    if (chosen.length === 0) return toast('请先选中商品');
    // A link can open this screen, but brings no function.
    route.params.updateRelatedProducts?.(chosen);
    toast('关联成功');
    navigation.goBack();
  }

  return (
    <TitledScreen title="添加关联">
      <ScrollView>
        {differenceBy(toteProducts, linked, 'id').map((item) => (
          <RelatedToteProductItem
            key={item.id}
            toteProduct={item}
            isSelected={chosen.includes(item)}
            onPress={() => toggle(item)}
          />
        ))}
      </ScrollView>
      <BottomButton title="关联至晒单" onPress={link} />
    </TitledScreen>
  );
}
