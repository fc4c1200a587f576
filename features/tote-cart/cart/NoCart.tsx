/*
 * Fills the cart's place while there is none to show, with a text and a way on that depend on
 * membership.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { Button } from '@/common/ui/buttons/Button';
import { EmptyState } from '@/features/payments/kit/EmptyState';
import { rootStores } from '@/stores';

/** A link can lead here before she has joined, or before her first cart is ready. */
export function NoCart({ navigation }: { navigation: AppNavigation }) {
  // Decides both the text and the button: a subscriber can only wait for her cart, so the button
  // to join is left out for her.
  const { isSubscriber } = rootStores.currentCustomerStore;
  return (
    <View style={styles.view}>
      <EmptyState
        picture={require('@/assets/images/tote_tab/empty_tote.webp')}
        pictureStyle={styles.picture}
        title="你还没有新衣箱"
        text={isSubscriber ? '准备好后会出现在这里' : '开通会员后，就能把喜欢的衣服放进来'}
      />
      {!isSubscriber && <Button title="去开通" onPress={() => navigation.navigate('JoinMember')} />}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center' },
  picture: { width: 180, height: 170 },
});
