/*
 * Lays out the order screen and leaves its decisions to the flow from createOrderFlow. The flow's
 * draft and checkout supply the values, and its functions serve as the handlers of the header and
 * the confirm bar. As an observer, the component renders again when observable state that it has
 * read changes.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { loadCustomer } from '@/common/loaders/loadCustomer';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useReturn } from '@/common/useReturn';
import { refreshPrices } from '@/features/payments/kit/PricePreview';
import { rootStores } from '@/stores';
import { OrderAddressExpressHeader } from '../kit/order/OrderAddressExpressHeader';
import { OrderConfirmBar } from '../kit/order/OrderConfirmBar';
import { createOrderFlow, type OrderScreenProps } from './createOrderFlow';
import { OrderFeeLines } from './OrderFeeLines';
import { OrderItemsStrip } from './OrderItemsStrip';

export default observer(function ToteLockContainer(props: OrderScreenProps) {
  // The initialiser runs on the first render only, so one draft and one checkout last as long as
  // the screen. A plain call would start an empty draft on every render.
  const [flow] = useState(() => createOrderFlow(props));
  const { draft, checkout } = flow;
  const { toteCart } = rootStores.toteCartStore;

  // open returns the function that ends its subscriptions, and React runs that on unmount.
  useEffect(flow.open, []);
  useReturn(() => {
    refreshPrices();
    loadCustomer();
  });

  const { preview, currentExpress } = draft;
  // The address can be changed only while no order exists and no checkout is running.
  const isLocked = draft.hasOrder || !checkout.isFree;

  // A shownPrice of 0 still counts as priced; only null hides the fee lines.
  return (
    <TitledScreen title="下单衣箱" onBack={flow.isBackSpecial() ? flow.goBack : undefined}>
      <ScrollView>
        <OrderAddressExpressHeader
          shippingAddress={draft.shownAddress}
          selectAddress={isLocked ? undefined : flow.chooseAddress}
          showExpress
          currentExpress={currentExpress}
          isExpressLoading={draft.isExpressLoading}
          predictDuration={draft.durations.get(currentExpress?.express_type?.id)}
          locked={isLocked}
          showSelectExpressAlert={flow.chooseExpress}
        />
        <OrderItemsStrip
          clothingItems={toteCart?.clothing_items ?? []}
          accessoryItems={toteCart?.accessory_items ?? []}
        />
        <OrderFeeLines
          preview={preview}
          isPriced={draft.shownPrice !== null}
          balance={draft.balance}
          tips={draft.config?.tips}
        />
      </ScrollView>
      {!draft.isLoading && (
        <OrderConfirmBar
          payState={checkout.state}
          price={draft.shownPrice ?? ''}
          expectedCancelAt={preview?.expected_cancel_at}
          onClickConfirm={flow.confirm}
          onClickCancel={flow.askToCancel}
          submitCancelOrder={flow.onTimeUp}
        />
      )}
    </TitledScreen>
  );
});
