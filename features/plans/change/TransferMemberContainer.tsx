/*
 * Shows what a preview offers her as a newer plan and carries out the move. The preview decides
 * between a list, a single option and a failure text. Both option views call `migrate`, which
 * holds `HER_PLAN` while the request runs and covers the app with a notice. Success sets `isDone`,
 * and that replaces the options with the outcome.
 */
import type { ResultOf } from 'gql.tada';
import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_SUBSCRIPTION_MIGRATION_PREVIEW } from '@/api/groups/common';
import { CustomerService } from '@/common/customerService/CustomerService';
import { planChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Outcome } from '@/common/ui/layers/Outcome';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { useReturn } from '@/common/useReturn';
import { payments } from '@/features/payments/kit/payments';
import { showPendingSuccess } from '../parts/PendingSuccess';
import { HER_PLAN } from '../usePlanCheckout';
import { holdsPlan } from './planChangeFlow';
import type { MigrateOption } from './upgrade/MigrateOption';
import { TransferOptionList } from './upgrade/TransferOptionList';
import { TransferOptionView } from './upgrade/TransferOptionView';

const readPreview = (data: ResultOf<typeof QUERY_SUBSCRIPTION_MIGRATION_PREVIEW>) =>
  data.subscription_migration_preview;

/** Moves her from a plan that is no longer sold to a newer one. Nothing is paid. */
export default function TransferMemberContainer({ navigation }: ScreenProps<'TransferMember'>) {
  const sender = useSender();
  const answer = useNeededAnswer(
    SERVICE_TYPES.common.QUERY_SUBSCRIPTION_MIGRATION_PREVIEW,
    readPreview,
  );
  useReturn(answer.askAgain);
  const preview = answer.found;
  const [isDone, setIsDone] = useState(false);

  async function migrate({ target_subscription_type_id: id }: MigrateOption) {
    // A second tap would take away the first one's notice.
    if (payments.isHeld([HER_PLAN])) return;
    // Shown before the hold starts and hidden after it ends, so the notice spans the whole
    // request.
    const pending = showPendingSuccess();
    // The promise resolves on success and on failure alike. Were one of them left out, the await
    // below would not end and the notice would stay.
    const send = () =>
      new Promise<void>((resolve) =>
        sender.mutate(
          SERVICE_TYPES.common.MUTATION_SUBSCRIPTION_MIGRATION,
          { input: { subscription_type_id: id } },
          {
            // Judges by the plan she has now, not by the answer to the mutation. `holdsPlan`
            // throws when it can't tell.
            isDone: () => holdsPlan(id),
            onDone() {
              planChanged();
              setIsDone(true);
              resolve();
            },
            onFailure: () => resolve(),
          },
        ),
      );
    await payments.hold([HER_PLAN], send);
    pending.hide();
  }

  // The order of the cases matters. `isDone` comes first, as the preview from before the move may
  // still be there and would offer it again. An error outweighs any options sent with it, and only
  // the first error is read. Two options give the list and one the single view. With none and no
  // error she sees the failure without a note.
  function drawBody() {
    if (isDone) {
      const button = { title: '返回首页', onPress: navigation.popToTop };
      return <Outcome title="升级成功" markSize={76} button={button} />;
    }

    if (!preview) return <Awaited answer={answer} />;
    const actions = { onMigrate: migrate, onAskService: CustomerService.toCustomerService };
    const options = preview.available_migrate_options ?? [];
    const error = preview.errors?.[0];
    if (!error && options.length > 1) return <TransferOptionList options={options} {...actions} />;
    if (!error && options[0]) return <TransferOptionView option={options[0]} {...actions} />;

    // An inactive plan has to be renewed first, so that error leads to `JoinMember`. Any other
    // case, an empty offer included, leads to customer service.
    const button =
      error?.error_code === 'error_not_active'
        ? {
            title: '立即续费',
            onPress: () => navigation.navigate('JoinMember', { successRoute: 'Account' }),
          }
        : { title: '咨询客服', onPress: actions.onAskService };
    return (
      <Outcome isFailure title="升级失败" note={error?.message} markSize={76} button={button} />
    );
  }

  return (
    <TitledScreen title="会员升级" hasBottomLine={false}>
      {drawBody()}
    </TitledScreen>
  );
}
