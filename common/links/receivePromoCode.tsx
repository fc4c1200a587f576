/*
 * Saves the code from a link's query to the wallet and tells the outcome in a dialog.
 * `receivePromoCode` leads through sign-in and, if she still owes a telephone, the binding form,
 * before `saveToWallet` sends the mutation. The answer goes into the coupon store, and from there
 * `onDone` picks the coupon that the receipt's button takes along to `JoinMember`.
 */
import once from 'lodash/once';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { SIGNED_OUT_MESSAGE } from '@/api/failures';
import { rootStores } from '@/stores';
import { ask } from '../requests/ask';
import { Sender } from '../requests/Sender';
import { requireSignIn } from '../requireSignIn';
import { CustomAlertView } from '../ui/layers/CustomAlertView';
import type { Link } from './Link';

function showReceipt(onUse: () => void) {
  rootStores.modalStore.show(
    <CustomAlertView
      title="领取成功"
      image={require('@/assets/images/alert/contract_success.svg')}
      imageStyle={styles.picture}
      cancel={{ title: '先逛逛', type: 'normal' }}
      other={[{ title: '去使用', type: 'highLight', onClick: onUse }]}
    />,
  );
}

function showFailure(message: string) {
  // This one failure ends without a dialog; every other message is shown as it came.
  if (message === SIGNED_OUT_MESSAGE) return;
  rootStores.modalStore.show(
    <CustomAlertView
      title="领取失败"
      message={message}
      image={require('@/assets/images/alert/fail.svg')}
      imageStyle={styles.picture}
      cancel={{ title: '好的', type: 'highLight' }}
    />,
  );
}

function saveToWallet({ query: { promo_code }, navigation }: Link) {
  const { couponStore } = rootStores;
  // A function, so that `isDone` and `onDone` each search the store's list as it stands at that
  // moment.
  const findCode = () => couponStore.validPromoCodes.find(({ code }) => code === promo_code);

  new Sender().mutate(
    SERVICE_TYPES.popups.MUTATION_SAVE_PROMO_CODE_TO_WALLET,
    { input: { promo_code } },
    {
      async isDone() {
        couponStore.updateCoupon(
          (await ask(SERVICE_TYPES.me.QUERY_ME_ALL_COUPON, { type: 'All' })).me,
        );
        // Has to follow the update above, since the search reads the store and not the answer.
        return !!findCode();
      },
      onAnswer: ({ SavePromoCodeToWallet: answer }) =>
        couponStore.updateValidCoupons(answer?.customer),
      onDone() {
        // If her code isn't among the valid ones, the first valid one takes its place. With none
        // at all, `params` is undefined and `JoinMember` opens without a coupon.
        const nowCoupon = findCode() ?? couponStore.validPromoCodes[0];
        const params = nowCoupon && { nowCoupon, ids: nowCoupon.subscription_type_ids };
        showReceipt(() => navigation.navigate('JoinMember', params));
      },
      failureText: null,
      onFailure: showFailure,
    },
  );
}

/** Puts the code that a promotion page gives away into the wallet. A visitor signs in first. */
export function receivePromoCode(link: Link): void {
  const customer = rootStores.currentCustomerStore;

  function afterSignIn() {
    if (!customer.owesTelephone) saveToWallet(link);
    // Once, as a form that has bound her number can stay open for a second try.
    else link.open('BindPhone', { onBound: once(() => saveToWallet(link)), isLogin: true });
  }

  // A truthy result saves at once; the telephone is asked about only on the way through
  // `afterSignIn`.
  if (requireSignIn(afterSignIn)) saveToWallet(link);
}

const styles = StyleSheet.create({
  picture: { width: 50, height: 50 },
});
