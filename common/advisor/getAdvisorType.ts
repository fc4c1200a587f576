/*
 * Chooses the advisor type by whether the current customer is a subscriber.
 */
import { rootStores } from '@/stores';

export const getAdvisorType = () =>
  rootStores.currentCustomerStore.isSubscriber ? 'subscription_advisor' : 'un_subscription_advisor';
