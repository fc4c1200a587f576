import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { CustomerService } from '../customerService/CustomerService';

/** Tells analytics and the customer chat that she has signed in. */
export function identifyCustomer(customerId: string) {
  AnalyticsTracker.login(customerId);
  CustomerService.updateCustomer();
}
