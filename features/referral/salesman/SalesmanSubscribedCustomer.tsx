/*
 * Shows the member list for all states, with the Youzan customer count from the stored record,
 * undefined without one.
 */
import { observer } from 'mobx-react';
import { rootStores } from '@/stores';
import { MemberListScreen } from './MemberListScreen';

export default observer(function SalesmanSubscribedCustomer() {
  return (
    <MemberListScreen
      state="all"
      youzanCount={rootStores.salesmanStore.salesman?.youzan_customer_num}
    />
  );
});
