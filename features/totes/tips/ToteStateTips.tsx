/*
 * Turns the server's validations into at most two tip cards and decides where a press on each
 * leads. The cards know only their code and a callback; navigation stays here, except for the
 * return of the previous tote, which is handed to the parent through `returnPreTote`.
 */
import { useNavigation } from '@react-navigation/native';
import type { QUERY_TOTE_STATE_TIPS } from '@/api/groups/totes';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { openFreeHelp } from '@/common/totes/freeHelp';
import { rootStores } from '@/stores';
import type { Answer } from '@/stores/records';
import { asksForReturn } from './PrevToteReturnCard';
import { ToteCommonAbnormalCard } from './ToteCommonAbnormalCard';

export type Tips = Answer<typeof QUERY_TOTE_STATE_TIPS, 'tote_state_tips'>;

/**
 * The order here is the order on screen, and each name also serves as the card's key.
 */
const VALIDATIONS = ['extra_validation', 'tote_return_validation'] as const;

/**
 * Tips that are null or not loaded yet give false, so waiting counts as having no errors.
 */
export const hasErrors = (tips: Tips | null | undefined) =>
  VALIDATIONS.some((name) => tips?.[name]?.errors?.length);

interface Props {
  tips: Tips | null | undefined;
  returnPreTote(): void;
}

/** What stands in the way of her next tote or return: the first tip of each validation. */
export function ToteStateTips({ tips, returnPreTote }: Props) {
  const navigation = useNavigation<AppNavigation>();

  // Codes without a branch do nothing, for example a subscription on hold, whose notice has no
  // button either.
  function follow(code: string) {
    if (asksForReturn(code)) returnPreTote();
    else if (code === 'errors_tote_free_purchase_help') openFreeHelp(navigation, 'free_purchase');
    else if (code === 'errors_need_payment') navigation.navigate('PaymentPending');
    else if (code === 'errors_subscription_disabled') navigation.navigate('JoinMember');
    else if (code === 'errors_first_tote_gift') confirmSizes();
  }

  function confirmSizes() {
    // Asked at the press, so sizes completed since the tip was drawn count. With them she only
    // confirms her style; otherwise she is sent to enter both.
    const hasSizes = rootStores.currentCustomerStore.hasCompleteSizes();
    if (hasSizes) navigation.navigate('OnlyStyle', { confirm: true });
    else navigation.navigate('StyleAndSize');
  }

  return VALIDATIONS.map((name) => {
    // Nothing is drawn for a validation that is missing, has succeeded or lists no errors. Further
    // errors wait behind the first.
    const tip = !tips?.[name]?.success && tips?.[name]?.errors?.[0];
    if (!tip) return null;
    const code = tip.error_code ?? '';
    return (
      <ToteCommonAbnormalCard
        key={name}
        code={code}
        message={tip.message}
        onClick={() => follow(code)}
      />
    );
  });
}
