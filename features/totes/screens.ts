import type { Screens } from '@/common/navigation/route';
import type { totesRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const totesScreens: Screens<typeof totesRoutes> = {
  Totes: () => require('./tab/TotesContainer') as typeof import('./tab/TotesContainer'),
  CancelFreeService: () =>
    require('./free-service/CancelFreeServiceContainer') as typeof import('./free-service/CancelFreeServiceContainer'),
  ExpressInformation: () =>
    require('./express/ExpressInformationContainer') as typeof import('./express/ExpressInformationContainer'),
  FreeServiceActive: () =>
    require('./free-service/FreeServiceActiveContainer') as typeof import('./free-service/FreeServiceActiveContainer'),
  FreeServiceHelp: () =>
    require('./free-service/FreeServiceHelpContainer') as typeof import('./free-service/FreeServiceHelpContainer'),
  HiveBox: () =>
    require('./returns/HiveBoxContainer') as typeof import('./returns/HiveBoxContainer'),
  OpenFreeService: () =>
    require('./free-service/OpenFreeServiceContainer') as typeof import('./free-service/OpenFreeServiceContainer'),
  OpenFreeServiceSuccessful: () =>
    require('./free-service/OpenFreeServiceSuccessfulContainer') as typeof import('./free-service/OpenFreeServiceSuccessfulContainer'),
  TotePast: () =>
    require('./history/TotePastContainer') as typeof import('./history/TotePastContainer'),
  ToteUnRated: () =>
    require('./history/TotePastContainer') as typeof import('./history/TotePastContainer'),
  ToteReturn: () =>
    require('./returns/ToteReturnContainer') as typeof import('./returns/ToteReturnContainer'),
  TrackingNumberInput: () =>
    require('./returns/TrackingNumberInputContainer') as typeof import('./returns/TrackingNumberInputContainer'),
  ToteReturnDetail: () =>
    require('./returns/ToteReturnDetailContainer') as typeof import('./returns/ToteReturnDetailContainer'),
  RefundingFreeService: () =>
    require('./free-service/RefundingFreeServiceContainer') as typeof import('./free-service/RefundingFreeServiceContainer'),
  ToteReturnModifySchedule: () =>
    require('./returns/ToteReturnModifyScheduleContainer') as typeof import('./returns/ToteReturnModifyScheduleContainer'),
  ToteReturnScheduledDone: () =>
    require('./returns/ToteReturnScheduledDoneContainer') as typeof import('./returns/ToteReturnScheduledDoneContainer'),
  ToteAdditional: () =>
    require('./additional/ToteAdditionalContainer') as typeof import('./additional/ToteAdditionalContainer'),
  FreePurchaseProduct: () =>
    require('./free-purchase/FreePurchaseProductContainer') as typeof import('./free-purchase/FreePurchaseProductContainer'),
  PurchasedList: () =>
    require('./history/PurchasedListContainer') as typeof import('./history/PurchasedListContainer'),
};
