/*
 * Keeps one list, empty at first, whose element type follows from the answer to the orders query.
 */
import type { QUERY_ORDERS } from '@/api/groups/orders';
import { defineStore } from '../defineStore';
import type { Answer } from '../records';

export type PendingOrder = Answer<typeof QUERY_ORDERS, 'orders'>;

export class OrdersStore {
  /** The orders that await payment. */
  orders: readonly PendingOrder[] = [];

  constructor() {
    defineStore<OrdersStore>(this);
  }
}
