/*
 * Holds the queried subscription types in memory, with no `saved` entry to bring them back at
 * launch.
 */
import type { QUERY_SUBSCRIPTION_TYPES } from '@/api/groups/common';
import { defineStore } from '../defineStore';
import type { Answer } from '../records';

export type SubscriptionType = Answer<typeof QUERY_SUBSCRIPTION_TYPES, 'subscription_types'>;

export class SubscriptionStore {
  /**
   * Empty until assigned; being readonly, it is replaced whole rather than pushed into.
   */
  subscriptionTypes: readonly SubscriptionType[] = [];

  constructor() {
    defineStore<SubscriptionStore>(this, {
      keeps: 'all',
    });
  }
}
