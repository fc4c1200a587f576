import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { Mutate } from '@/api/gateway';
import type { Maybe } from '@/stores/records';
import { MALL_EVENTS } from '../MALL_EVENTS';

/** Cancels an order. Whatever comes of it, her list loads again and shows how the order stands. */
export function cancelOrder(order_id: Maybe<string>) {
  const tell = () => DeviceEventEmitter.emit(MALL_EVENTS.orderCancelled);
  Mutate(SERVICE_TYPES.toteCart.MUTATION_CANCEL_ORDER, { input: { order_id } }, tell, tell);
}
