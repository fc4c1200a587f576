/*
 * Puts the totes tab together: a navigation bar over the member's scroll view or, for a customer
 * who is no subscriber, the guide with its way to join. Inside the scroll view `tote_entry_state`
 * picks one of three bodies: the overview, the empty tote or the styling prompt. The hooks run
 * above that choice, so quizzes, popups, refreshing and pushed returns are set up whichever body
 * is shown. As an observer the screen renders again when a store field that it read changes, for
 * instance once a subscription has loaded.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { onClickJoinMember } from '@/common/analytics/onClickJoinMember';
import { membershipChanged } from '@/common/events/facts';
import { PullToRefresh } from '@/common/gestures/PullToRefresh';
import { pullable } from '@/common/gestures/pullable';
import { getFirstToteRoute } from '@/common/links/getFirstToteRoute';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { requireSignIn } from '@/common/requireSignIn';
import { colors } from '@/common/theme';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { Icon } from '@/common/ui/pictures/Icon';
import { CustomerPhotoTrend } from '@/features/community/kit/floats/CustomerPhotoTrend';
import { FloatBanner } from '@/features/community/kit/floats/FloatBanner';
import { ToteStyling } from '@/features/onboarding/kit/ToteStyling';
import { ToteCartButton } from '@/features/tote-cart/kit/ToteCartButton';
import { rootStores } from '@/stores';
import { TotesGuideView } from '../guide/TotesGuideView';
import { ToteEmpty } from '../parts/ToteEmpty';
import { GROUND } from '../parts/toteLook';
import { ToteOverviewView } from './ToteOverviewView';
import { usePushedReturn } from './usePushedReturn';
import { useTotePopups } from './useTotePopups';
import { useToteQuizzes } from './useToteQuizzes';
import { useTotesRefresh } from './useTotesRefresh';

function TotesContainer(props: ScreenProps<'Totes'>) {
  const { navigation } = props;
  const { currentCustomerStore: customer, guideStore } = rootStores;
  // `takeRenewalQuiz` gives its address away once and then forgets it. It is therefore passed down
  // as a function; calling it here would use it up during a render.
  const { floatingQuiz, takeRenewalQuiz } = useToteQuizzes(props);
  const { refreshing, pull } = useTotesRefresh();
  const openPushedReturn = usePushedReturn(props);
  useTotePopups(navigation);
  // The callback is memoized because `useFocusEffect` runs again for each new function it gets
  // while the tab has focus. It depends on the store and reads the subscription at the moment of
  // focus, so a new subscription alone doesn't run it again.
  useFocusEffect(
    useCallback(() => {
      // She may have left the wait for her first tote.
      if (getFirstToteRoute(customer.subscription)) membershipChanged();
    }, [customer]),
  );
  // Undefined without a subscription. Of its values, 'default' leads to the overview and
  // 'cart_guide' to the empty tote; anything else, undefined included, ends at the styling prompt.
  const entryState = customer.subscription?.tote_entry_state;

  // When `requireSignIn` gives a falsy answer, nothing is tracked and she stays on the tab.
  function joinMember() {
    if (!requireSignIn()) return;
    onClickJoinMember(navigation);
    navigation.navigate('JoinMember');
  }

  // The route is worked out when she presses, not when the screen renders. 'CustomizeTote' is
  // opened through the 'Onboarding' screen, other routes under their own name, and without a route
  // the press does nothing.
  function startFirstTote() {
    const route = getFirstToteRoute(customer.subscription);
    if (route) navigation.navigate(route === 'CustomizeTote' ? 'Onboarding' : route);
  }

  // Sets a flag in the shared guide store and leaves navigating to the cart button, which gets
  // `navigation` itself.
  function noteCartVisit() {
    guideStore.firstOrderGuideShowed = true;
  }

  // The overview is keyed by customer id, so another customer gets a fresh one with none of the
  // former state. The `!!` before the photo review keeps a value such as 0 from being rendered,
  // which React Native can't place outside a `Text`.
  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        title="衣箱"
        // Afloat over her totes, it would cover what she taps there.
        leftBarButtonItem={
          customer.isSubscriber && (
            <BarButtonItem
              aria-label="我的订单"
              style={styles.orders}
              onPress={() => navigation.navigate('PurchasedList')}
            >
              <Icon name="receipt" size={22} />
            </BarButtonItem>
          )
        }
        rightBarButtonItem={
          <ToteCartButton navigation={navigation} style={styles.cart} onPress={noteCartVisit} />
        }
      />
      {customer.isSubscriber ? (
        <ScrollView
          testID="totes"
          showsVerticalScrollIndicator={false}
          style={entryState === 'default' && styles.overview}
          contentContainerStyle={[pullable, entryState === 'default' && styles.clearOfFloats]}
          refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={pull} />}
        >
          {entryState === 'default' ? (
            <ToteOverviewView
              key={customer.id}
              onCurrentTotes={openPushedReturn}
              takeRenewalQuiz={takeRenewalQuiz}
            />
          ) : entryState === 'cart_guide' ? (
            <ToteEmpty />
          ) : (
            <ToteStyling setInformation={startFirstTote} />
          )}
        </ScrollView>
      ) : (
        <TotesGuideView joinMember={joinMember} />
      )}
      {floatingQuiz && (
        <FloatBanner
          data={{ image_url: floatingQuiz.float_image, title: '问卷' }}
          didSelectedFloat={() =>
            navigation.navigate('WebPage', { uri: floatingQuiz.url, hideShareButton: true })
          }
        />
      )}
      {!!customer.unreadCustomerPhotoReview && (
        <CustomerPhotoTrend onClick={() => navigation.navigate('CustomerPhotosReviewed')} />
      )}
    </SafeAreaView>
  );
}

export default observer(TotesContainer);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  cart: { alignSelf: 'center' },
  overview: { backgroundColor: GROUND },
  clearOfFloats: { paddingBottom: 72 },
  orders: { alignSelf: 'center', height: 44 },
});
