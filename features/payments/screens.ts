import type { Screens } from '@/common/navigation/route';
import type { paymentsRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const paymentsScreens: Screens<typeof paymentsRoutes> = {
  Contract: () => require('./contract/ContractContainer'),
  CreditAccount: () => require('./credit/CreditAccountContainer'),
  DisableContract: () => require('./contract/DisableContractContainer'),
  OpenQuestions: () => require('./contract/OpenQuestionsContainer'),
  PaymentPending: () => require('./pending/PaymentPendingContainer'),
  ToteBuyClothes: () => require('./buy-clothes/ToteBuyClothesContainer'),
  UsePromoCode: () => require('./promo-codes/UsePromoCodeContainer'),
  ToteBuyClothesDetails: () => require('./buy-clothes/ToteBuyClothesDetailsContainer'),
  PaymentPendingDetail: () => require('./pending/PaymentPendingDetailContainer'),
};
