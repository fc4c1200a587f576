/*
 * Lists the orders whose commission is still pending, with a link to the settlement rules in the
 * bar. CommissionLists drives the tabs and paging, while this screen supplies the request and the
 * card for each order.
 */
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { openRules } from '../parts/openRules';
import type { CommissionOrder } from '../records';
import { CommissionLists } from './commissions/CommissionLists';
import { SalesmanOrderCard } from './commissions/SalesmanOrderCard';
import { RulesLink } from './RulesLink';

export default function SalesmanOrdersContainer({
  navigation,
  route,
}: ScreenProps<'SalesmanOrders'>) {
  return (
    <TitledScreen
      title="待结算"
      rightBarButtonItem={
        <RulesLink title="结算说明" onPress={() => openRules(navigation, route.params?.uri)} />
      }
    >
      <CommissionLists<CommissionOrder>
        request={async (variables) => {
          // state comes after the spread variables, so it cannot be overridden by them. If the
          // answer has no page, both sum and items are undefined.
          const { salesman_orders: page } = await ask(SERVICE_TYPES.salesman.SALESMAN_ORDERS, {
            ...variables,
            state: 'pending',
          });
          return { sum: page?.sum, items: page?.orders };
        }}
        renderItem={(order) => <SalesmanOrderCard order={order} mode="pending" />}
      />
    </TitledScreen>
  );
}
