/*
 * A letter that greets the customer by nickname and explains when to report a problem. Its one
 * button sets a flag in guideStore, and RateServiceContainer shows the overview in its place.
 */
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import { fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { HeaderPanel } from '../parts/HeaderPanel';
import { look } from '../parts/look';

/** Shown once on a device, before its first complaint. */
export const RateServiceGuide = observer(() => {
  const { currentCustomerStore, guideStore } = rootStores;
  return (
    <ScrollView bounces={false}>
      <HeaderPanel>
        <Text numberOfLines={1} style={look.title}>
          亲爱的{currentCustomerStore.nickname}
        </Text>
        <Text style={[look.text, styles.letter]}>
          我们非常希望你的每个衣箱都能获得完美体验，但如果遇到了商品问题导致无法穿着，请在预约归还之前及时告知，我们承诺会安排专人尽快帮你解决所投诉的问题，为你的穿搭体验保驾护航
        </Text>
        <Text style={[look.text, styles.letter, styles.signature]}>米沃衣箱</Text>
        <Button
          isBold
          title="我知道了"
          onPress={() => {
            // This does no navigation: the container picks its content by this flag, so setting it
            // is what takes the guide away. Until then submitting isn't offered either.
            guideStore.rateToteGuideShowed = true;
          }}
        />
      </HeaderPanel>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  letter: { marginTop: space.medium, fontSize: fontSize.body, lineHeight: 26 },
  signature: { marginBottom: 48, textAlign: 'right' },
});
