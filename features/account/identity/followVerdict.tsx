/*
 * Turns the verdict on an identity check into the next step. Success leads to one of two tote
 * screens, an identity number or telephone already in use leads to AntiCheat, and other errors
 * open an alert that is also tracked. A null verdict, or one with neither success nor errors,
 * passes through without any effect.
 */
import type { MUTAITON_IDENTITY_AUTHENTICATION } from '@/api/groups/me';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { CustomerService } from '@/common/customerService/CustomerService';
import { membershipChanged } from '@/common/events/facts';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';
import type { Answer, Maybe } from '@/stores/records';

export type Verdict = Answer<typeof MUTAITON_IDENTITY_AUTHENTICATION, 'IdentityAuthentication'>;

/**
 * Only the first error code is compared with this list. A missing code becomes an empty string,
 * which is not in it.
 */
const USED_BY_ANOTHER = ['error_used_identity_number', 'error_used_telephone'];

/** Leads on to her order, or tells her why not. */
export function followVerdict(verdict: Maybe<Verdict>, navigation: AppNavigation) {
  if (verdict?.verified) {
    membershipChanged();
    rootStores.appStore.showToastWithOpacity('认证成功');
    // The flag tells the target screen that she arrives from this check.
    navigation.navigate(hasBoughtSlots() ? 'ToteLockSlot' : 'ToteLock', {
      fromIdentityAuthentication: true,
    });
  } else if (USED_BY_ANOTHER.includes(verdict?.error_codes?.[0] ?? '')) {
    membershipChanged();
    navigation.navigate('AntiCheat');
  } else if (verdict?.errors) explainRefusal(verdict.errors);
}

function hasBoughtSlots() {
  const { toteCart } = rootStores.toteCartStore;
  // Either count is enough: 0 and 2 give true, while null, 0 or a missing cart give false.
  return !!(toteCart?.premium_clothing_slot_count || toteCart?.premium_accessory_slot_count);
}

/**
 * The alert receives the messages as a list, while the tracker gets them joined by commas. The
 * retry button has no handler here, since the form lies beneath the alert with her input.
 */
function explainRefusal(errors: readonly string[]) {
  rootStores.modalStore.show(
    <CustomAlertView
      title="认证失败"
      message={errors}
      image={require('@/assets/images/alert/fail.svg')}
      imageStyle={{ width: 50, height: 50 }}
      cancel={{ title: '联系客服', type: 'normal', onClick: CustomerService.toCustomerService }}
      other={[{ title: '重新填写', type: 'highLight' }]}
    />,
  );
  membershipChanged();
  AnalyticsTracker.onEvent({
    id: 'identity_authentication_fail',
    label: '实名认证效验失败',
    attributes: { errors: errors.join(',') },
  });
}
