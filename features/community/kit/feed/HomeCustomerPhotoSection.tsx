/*
 * Stacks a title, the banner of the first topic and the customer's own card. The title shows at
 * once, and the other two wait for `topics`.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { HomeCommonTitle } from '@/common/ui/text/HomeCommonTitle';
import { rootStores } from '@/stores';
import type { ShareTopic } from '../Post';
import { CustomerPhotoCenterCard } from './CustomerPhotoCenterCard';
import { HomeTopic } from './HomeTopic';

interface Props {
  navigation: AppNavigation;
  /**
   * Null and empty differ: null holds back her card as well, while an empty list leaves out just
   * the banner.
   */
  topics: readonly ShareTopic[] | null;
}

/** What stands above the featured posts. */
export const HomeCustomerPhotoSection = observer(({ navigation, topics }: Props) => {
  // Her card needs both an id and a subscription. `!!id` below keeps an id of 0 from being
  // rendered as bare text inside a view.
  const { id, isSubscriber } = rootStores.currentCustomerStore;

  return (
    <View>
      <HomeCommonTitle title="精选晒单" />
      <View style={styles.cards}>
        {topics?.[0] && <HomeTopic topic={topics[0]} navigation={navigation} />}
        {topics && !!id && isSubscriber && <CustomerPhotoCenterCard navigation={navigation} />}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  cards: { alignItems: 'center', paddingBottom: 16, gap: 12 },
});
