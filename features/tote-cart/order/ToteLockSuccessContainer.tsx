/*
 * Tells her that the order is placed and leads on to her totes, to a renewal or to a referral. On
 * mount it also brings up the dialog about delivery news. The device's back key gets a handler
 * that does nothing, so the button in the bar is the way to the totes.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { showNotificationDialog } from '@/common/push/showNotificationDialog';
import { colors, fontSize, space } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { useBackKey } from '@/common/useBackKey';
import { MembershipRenewReminder } from './MembershipRenewReminder';

const DELIVERY_NEWS = {
  title: '开启物流提醒',
  description: '掌握物流信息，及时了解衣箱动态',
  type: 'EXPRESS',
};

/**
 * The note about the free purchase needs a slot count above zero. The double negation matters: a
 * bare 0 would be rendered as text outside a Text, which React Native does not allow.
 */
export default function ToteLockSuccessContainer({
  navigation,
  route,
}: ScreenProps<'ToteLockSuccess'>) {
  // Under it lies the cart that she has just ordered.
  useBackKey(() => {});

  // The empty list keeps this to the first render, so that later ones don't bring the dialog up
  // again.
  useEffect(() => {
    showNotificationDialog(DELIVERY_NEWS, true);
  }, []);

  // popToTop has to come first: it clears this screen and the ordered cart from the stack, so that
  // going back from the totes can't reach them. The renewal and the referral skip this step, and
  // navigate straight from here.
  function showTotes() {
    navigation.popToTop();
    navigation.navigate('Totes');
  }

  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar title="下单完成" />
      <ScrollView contentContainerStyle={styles.content}>
        <AppImage
          source={require('@/assets/images/tote_cart/order_done.svg')}
          description=""
          style={styles.picture}
        />
        <Text style={styles.title}>下单成功</Text>
        {!!route.params?.free_purchase_clothing_slot_count && (
          <Text style={styles.note}>vav随衣箱发出，请耐心等待</Text>
        )}
        <MembershipRenewReminder
          onRenew={() => navigation.navigate('JoinMember')}
          onRefer={() => navigation.navigate('Referral', { fromToteLockSuccess: true })}
        />
      </ScrollView>
      <ActionBar>
        <ActionButton title="返回衣箱" onPress={showTotes} />
      </ActionBar>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { alignItems: 'center', paddingTop: 64, paddingBottom: space.large },
  picture: { width: 160, height: 130 },
  title: { marginTop: 20, fontSize: 22, fontWeight: '700', color: colors.text },
  note: { marginTop: space.small, fontSize: fontSize.body, color: colors.textFaint },
});
