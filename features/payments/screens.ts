/*
 * Maps the payment routes to functions that load their screens. A screen's module is run by
 * `require` when its function is called, not when this map is imported, and later calls get the
 * same module from the cache. `require` itself gives no useful type, so the cast names the module
 * a second time: both paths must be changed together, as the compiler doesn't compare them. The
 * type imports leave nothing behind at run time.
 */
import type { Screens } from '@/common/navigation/route';
import type { paymentsRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const paymentsScreens: Screens<typeof paymentsRoutes> = {
  Contract: () =>
    require('./contract/ContractContainer') as typeof import('./contract/ContractContainer'),
  CreditAccount: () =>
    require('./credit/CreditAccountContainer') as typeof import('./credit/CreditAccountContainer'),
  DisableContract: () =>
    require('./contract/DisableContractContainer') as typeof import('./contract/DisableContractContainer'),
  OpenQuestions: () =>
    require('./contract/OpenQuestionsContainer') as typeof import('./contract/OpenQuestionsContainer'),
  PaymentPending: () =>
    require('./pending/PaymentPendingContainer') as typeof import('./pending/PaymentPendingContainer'),
  ToteBuyClothes: () =>
    require('./buy-clothes/ToteBuyClothesContainer') as typeof import('./buy-clothes/ToteBuyClothesContainer'),
  UsePromoCode: () =>
    require('./promo-codes/UsePromoCodeContainer') as typeof import('./promo-codes/UsePromoCodeContainer'),
  ToteBuyClothesDetails: () =>
    require('./buy-clothes/ToteBuyClothesDetailsContainer') as typeof import('./buy-clothes/ToteBuyClothesDetailsContainer'),
  PaymentPendingDetail: () =>
    require('./pending/PaymentPendingDetailContainer') as typeof import('./pending/PaymentPendingDetailContainer'),
};
