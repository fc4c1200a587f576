/*
 * Lists the transactions of the credit account page by page, below a header from which she can
 * settle a debt. The list's answers also bring the balance, which goes to the customer store,
 * where the header reads it. What she has to pay is asked for apart from the list, by `useDebt`. A
 * tap on repay hands that price and `debtFlow` to the checkout, and a payment makes the list start
 * over.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { loadCustomer } from '@/common/loaders/loadCustomer';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import { whileFull } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import { ask } from '@/common/requests/ask';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useReturn } from '@/common/useReturn';
import { rootStores } from '@/stores';
import { storeAnswer } from '@/stores/storeAnswer';
import { EmptyState } from '../kit/EmptyState';
import { toastUnpaid } from '../kit/toastUnpaid';
import { useCheckout } from '../kit/useCheckout';
import { usePricePreview } from '../kit/usePricePreview';
import { CreditAccountHeader } from './CreditAccountHeader';
import { CreditTransactionItem } from './CreditTransactionItem';
import { debtFlow } from './debtFlow';

/**
 * The request and `hasMore` share this number, so that both mean the same by a full page.
 */
const PER_PAGE = 20;

/** What she owes. */
const useDebt = () =>
  usePricePreview(
    SERVICE_TYPES.me.QUERY_ME_BALANCE,
    ({ me }) => {
      const balance = me?.credit_account?.balance;
      // Only a negative balance is a debt: -12.5 gives a price of 12.5, and 30 gives 0. Without a
      // balance the price is null, which means unknown and not that nothing is due.
      return balance == null ? null : Math.max(0, -balance);
    },
    ({ me }) => {
      const balance = me?.credit_account?.balance;
      // Keeps the balance in the header in step with the price that is asked for. An answer that
      // names no balance leaves the store as it was.
      if (me && balance != null) storeAnswer(rootStores.currentCustomerStore, me, { balance });
    },
  );

export default observer(function CreditAccountContainer({
  navigation,
}: ScreenProps<'CreditAccount'>) {
  // Comes with the account, not with its transactions, so it is kept beside the list.
  const [referralAmount, setReferralAmount] = useState<number | null>(null);

  const list = usePagedList({
    request: async (page) => {
      const variables = { page, per_page: PER_PAGE };
      const { me } = await ask(SERVICE_TYPES.me.QUERY_ME_CREDIT_ACCOUNT, variables);
      return me?.credit_account ?? null;
    },
    itemsOf: (account) => account.transactions,
    hasMore: whileFull(PER_PAGE),
    pull: 'overtake',
    onAnswer(account) {
      setReferralAmount(account.referral_amount);
      storeAnswer(rootStores.currentCustomerStore, account, { balance: account.balance });
    },
  });
  // `isRepeatable` matters here: without it, `Checkout` would keep the paid price and never be
  // free again, so that a later debt couldn't be paid on this screen.
  const checkout = useCheckout(navigation, {
    isRepeatable: true,
    // The key doesn't depend on the sum, so a debt payment under way is found even after the
    // balance has changed.
    getKeys: () => ['debt'],
    onPaid: () => list.startOver('pull'),
    // Replaces the toast that `Checkout` shows by default. An `unpaid` ending is still told if it
    // brings a message.
    onUnpaid(ending) {
      // A payment that she broke off needs no word.
      if (ending.reason !== 'unpaid' || ending.message) toastUnpaid(ending);
    },
  });
  const debt = useDebt();
  useReturn(() => {
    list.askAgain();
    loadCustomer();
  });

  // The price is looked at only when the checkout asks what she buys. At a price of 0 the answer
  // is undefined, so she is told to look again and nothing is paid. The row keys include the
  // place, as two transactions may bear the same time. An empty list shows its picture only once
  // the answer is there; until then, or after a failure, `Awaited` stands in.
  return (
    <TitledScreen title="信用账户">
      <PagedFlatList
        data={list.items}
        keyExtractor={(item, place) => `${item.created_at} ${place}`}
        renderItem={({ item }) => <CreditTransactionItem item={item} />}
        refreshing={list.refreshing}
        onRefresh={() => list.startOver('pull')}
        onEndReached={list.loadMore}
        ListHeaderComponent={
          <CreditAccountHeader
            referralAmount={referralAmount}
            isRepaying={!checkout.isFree}
            onRepay={() =>
              checkout.pay(debtFlow, () => (debt.price ? { what: null } : undefined), debt)
            }
            onInvite={() => navigation.navigate('Referral')}
          />
        }
        ListEmptyComponent={
          list.status === 'found' ? (
            <EmptyState
              picture={require('@/assets/images/payments/empty_account.svg')}
              text="暂无账户明细"
            />
          ) : (
            <Awaited answer={list} gone="暂无账户明细" />
          )
        }
      />
    </TitledScreen>
  );
});
