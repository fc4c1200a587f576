/*
 * Decides what happens on screen once a binding has been accepted. The route params say where she
 * came from, and the binding says whether to ask for a sales code or to fetch a waiting
 * membership. Prompt, toast, leaving the screen, onward link and callbacks run in that order, and
 * only the membership path waits for a further query.
 */
import { SERVICE_TYPES } from '@/api';
import { openRouteByName } from '@/common/links/openRouteByName';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { RouteParams } from '@/common/navigation/ScreenProps';
import type { Sender } from '@/common/requests/Sender';
import { showFillSalesCodeModal } from '@/common/salesCode/showFillSalesCodeModal';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import type { Maybe } from '@/stores/records';

export interface Binding {
  customer?: Maybe<object>;
  popup_sales_code_form?: Maybe<boolean>;
  auto_redeem_exchange_card?: Maybe<boolean>;
}

/** Leads on from an accepted binding, by the road on which she came. */
export function followBinding(
  binding: Binding,
  params: RouteParams['BindPhone'],
  navigation: AppNavigation,
  sender: Sender,
) {
  const { appStore, currentCustomerStore } = rootStores;
  const { isLogin, bindTelephoneSuccess, onBound, routeName, variables, isFromJionMemberList } =
    params ?? {};
  const boundCode = currentCustomerStore.customerBindSalesman?.salesman?.raw_sales_code;
  // The service's wish counts only while no code is bound: a true flag with 'MV5200' already bound
  // gives false.
  const fillSalesCode = !!binding.popup_sales_code_form && !boundCode;

  // A caller with bindTelephoneSuccess gets no prompt here; the flag is passed to its callback at
  // the end instead.
  if (fillSalesCode && !isFromJionMemberList && !bindTelephoneSuccess) {
    showFillSalesCodeModal(null, navigation);
  }
  if (isLogin) appStore.showToast('登入成功', 'success');
  if (binding.auto_redeem_exchange_card) welcomeMember(navigation, sender);
  else navigation.goBack();

  // Runs after goBack, so the target opens over the screen she came from and not over this one.
  // Without a routeName it leads nowhere.
  openRouteByName(navigation, routeName, variables);
  onBound?.();
  bindTelephoneSuccess?.({ fillSalesCode });
}

/** Her number had a membership card waiting. After a failure the back button still leads out. */
function welcomeMember(navigation: AppNavigation, sender: Sender) {
  sender.query(
    SERVICE_TYPES.me.QUERY_ME,
    {},
    {
      // The fresh record is stored even if she has left meanwhile, but only an open sender may
      // still navigate.
      onAnswer(data) {
        if (!data.me) return;
        storeCustomer(data);
        if (sender.isOpen) navigation.navigate('CreateMember');
      },
    },
  );
}
