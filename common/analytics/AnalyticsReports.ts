import { planReports } from './planReports';
import { productReports } from './productReports';

/** The steps of buying a plan and of looking at a product, as analytics events. */
export const AnalyticsReports = { plans: planReports, productDetails: productReports };
