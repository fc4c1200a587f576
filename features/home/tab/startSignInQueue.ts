import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { rootStores } from '@/stores';
import { askForSalesCode, remindOfPromoCode } from './signInDialogs';

const owedSteps = () => rootStores.appStore.finishedLoginStatus;

/**
 * Leads her through what is still missing after a sign-in: telephone, persona, sales code, and last
 * a reminder of her promo code. They wait until what she signed in for has opened its screen.
 */
export function startSignInQueue(navigation: AppNavigation): void {
  const { currentCustomerStore, modalStore } = rootStores;
  // A member is asked too, though she doesn't owe it.
  const asksNumber = !currentCustomerStore.telephone && modalStore.currentRoute !== 'BindPhone';

  setTimeout(asksNumber ? bindTelephone : () => askPersona(() => owedSteps().fillSalesCode));

  function bindTelephone() {
    const bindTelephoneSuccess = (outcome: { fillSalesCode?: boolean | null }) =>
      askPersona(() => !!outcome.fillSalesCode);
    // The same sign-in may just have opened it, with the screen that she was on her way to.
    navigation.navigate('BindPhone', { isLogin: true, bindTelephoneSuccess }, { merge: true });
  }

  function askPersona(mayHaveSalesCode: () => boolean) {
    const completeOnboarding = () => (mayHaveSalesCode() ? fillSalesCode() : remind());

    const { userPersonaStore } = rootStores;
    if (userPersonaStore.portrait || currentCustomerStore.isSubscriber) completeOnboarding();
    else navigation.navigate('UserPersona', { completed: true, completeOnboarding });
  }

  function fillSalesCode() {
    askForSalesCode(navigation, remind);
    owedSteps().fillSalesCode = false;
  }

  function remind() {
    remindOfPromoCode(navigation);
  }
}
