import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import { whileFull } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import { Spinner } from '@/common/ui/motion/Spinner';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { getCreditAccount, updateBalance } from '../kit/accountQueries';
import { EmptyState } from '../kit/EmptyState';
import { toastUnpaid } from '../kit/toastUnpaid';
import { useCheckout } from '../kit/useCheckout';
import { CreditAccountHeader } from './CreditAccountHeader';
import { CreditTransactionItem } from './CreditTransactionItem';
import { debtFlow } from './debtFlow';

const PER_PAGE = 20;

export default observer(function CreditAccountContainer({
  navigation,
}: ScreenProps<'CreditAccount'>) {
  const [referralAmount, setReferralAmount] = useState<number | null>(null);
  // A failed page ends the list quietly, until she pulls.
  const [hasFailed, setHasFailed] = useState(false);

  const list = usePagedList({
    request: async (page) =>
      (await getCreditAccount(page, PER_PAGE)).data.me?.credit_account ?? null,
    itemsOf: (account) => account.transactions,
    hasMore: whileFull(PER_PAGE),
    pull: 'overtake',
    mayLoadMore: () => !hasFailed,
    onFailure: () => setHasFailed(true),
    onAnswer(account) {
      setHasFailed(false);
      setReferralAmount(account.referral_amount);
      updateBalance(account.balance);
    },
  });
  const checkout = useCheckout(navigation, {
    isRepeatable: true,
    getKeys: () => ['debt'],
    onPaid: list.refresh,
    onUnpaid(ending) {
      // A payment that she broke off needs no word.
      if (ending.reason !== 'unpaid') toastUnpaid(ending);
    },
  });
  const { currentCustomerStore } = rootStores;
  const getDebt = () => Math.abs(currentCustomerStore.balance ?? 0);

  return (
    <TitledScreen title="信用账户">
      <PagedFlatList
        data={list.items}
        keyExtractor={(item, place) => `${item.created_at} ${place}`}
        renderItem={({ item }) => <CreditTransactionItem item={item} />}
        refreshing={list.refreshing}
        onRefresh={list.refresh}
        onEndReached={list.loadMore}
        ListHeaderComponent={
          <CreditAccountHeader
            referralAmount={referralAmount}
            isRepaying={!checkout.isFree}
            onRepay={() => checkout.pay(debtFlow, { what: null }, getDebt)}
            onInvite={() => navigation.navigate('Referral')}
          />
        }
        ListEmptyComponent={
          list.isMore && !list.refreshing && !hasFailed ? (
            <Spinner style={styles.spinner} />
          ) : (
            <EmptyState
              picture={require('@/assets/images/payments/empty_account.svg')}
              text="暂无账户明细"
            />
          )
        }
      />
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  spinner: { alignSelf: 'center', marginTop: 80 },
});
