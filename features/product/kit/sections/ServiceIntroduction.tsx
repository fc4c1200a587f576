/*
 * Presents the membership to customers who are not subscribers, with a picture of its services and
 * a care video. The link and the picture share one handler, which opens an introduction page whose
 * address comes from the copywriting store.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { rootStores } from '@/stores';
import { CareVideo } from '../CareVideo';
import { SectionLink, SectionTitle, sectionFrame } from '../SectionTitle';

/** What a membership offers, for those who have none. */
export const ServiceIntroduction = observer(
  ({ navigation }: { navigation: Pick<AppNavigation, 'push'> }) => {
    const { currentCustomerStore, copyWritingStore } = rootStores;
    // Read from the store inside an observer, so the section goes away as soon as the customer
    // becomes a subscriber.
    if (currentCustomerStore.isSubscriber) return null;

    const uri = copyWritingStore.subscription_intro_url;
    // Without an address the title's link is not drawn, but the picture stays and can still be
    // pressed. The check here makes that press do nothing.
    const open = () => uri && navigation.push('WebPage', { uri });
    return (
      <View style={sectionFrame}>
        <SectionTitle title="开通会员免费穿">
          {!!uri && <SectionLink title="了解更多" onPress={open} />}
        </SectionTitle>
        <Touchable onPress={open}>
          <AppImage
            source={require('@/assets/images/product/service.webp')}
            resizeMode="contain"
            description="大牌任选，无限换穿，专业洗护，往返包邮"
            style={styles.service}
          />
        </Touchable>
        <CareVideo description="商品详情页的洗护视频" style={styles.video} />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  service: { alignSelf: 'center', width: scaleSize(315), height: scaleSize(50, { max: 70 }) },
  video: { marginVertical: space.large },
});
