/*
 * Lists all income cash flows under the commission tabs. CommissionLists supplies the commission
 * type and paging, and the request here adds the income filter and reshapes the answer into a sum
 * and items.
 */
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { TitledScreen } from '@/common/ui/TitledScreen';
import type { CashFlow } from '../records';
import { CommissionLists } from './commissions/CommissionLists';
import { SalesmanOrderCard, YouzanCommission } from './commissions/SalesmanOrderCard';

/**
 * A flow whose type contains "youzan" shows only its amount. Others show their order, or, when
 * none is attached, a card built from the amount alone as its commission.
 */
const renderCashFlow = ({ transaction_type, amount, salesman_order }: CashFlow) =>
  transaction_type?.includes('youzan') ? (
    <YouzanCommission amount={amount} />
  ) : (
    <SalesmanOrderCard order={salesman_order ?? { commission: amount }} mode="income" />
  );

export default function SalesmanGrossIncomeContainer() {
  return (
    <TitledScreen title="总收入">
      <CommissionLists
        request={async (variables) => {
          const { salesman_cash_flows: page } = await ask(
            SERVICE_TYPES.salesman.SALESMAN_CASH_FLOW,
            { ...variables, cash_flow_type: 'income' },
          );
          return { sum: page?.sum, items: page?.cash_flows };
        }}
        renderItem={renderCashFlow}
      />
    </TitledScreen>
  );
}
