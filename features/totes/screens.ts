import type { Screens } from '@/common/navigation/route';
import type { totesRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const totesScreens: Screens<typeof totesRoutes> = {
  Totes: () => require('./tab/TotesContainer'),
  CancelFreeService: () => require('./free-service/CancelFreeServiceContainer'),
  ExpressInformation: () => require('./express/ExpressInformationContainer'),
  FreeServiceActive: () => require('./free-service/FreeServiceActiveContainer'),
  FreeServiceHelp: () => require('./free-service/FreeServiceHelpContainer'),
  HiveBox: () => require('./returns/HiveBoxContainer'),
  OpenFreeService: () => require('./free-service/OpenFreeServiceContainer'),
  OpenFreeServiceSuccessful: () => require('./free-service/OpenFreeServiceSuccessfulContainer'),
  TotePast: () => require('./history/TotePastContainer'),
  ToteUnRated: () => require('./history/TotePastContainer'),
  ToteReturn: () => require('./returns/ToteReturnContainer'),
  TrackingNumberInput: () => require('./returns/TrackingNumberInputContainer'),
  ToteReturnDetail: () => require('./returns/ToteReturnDetailContainer'),
  RefundingFreeService: () => require('./free-service/RefundingFreeServiceContainer'),
  ToteReturnModifySchedule: () => require('./returns/ToteReturnModifyScheduleContainer'),
  ToteReturnScheduledDone: () => require('./returns/ToteReturnScheduledDoneContainer'),
  ToteAdditional: () => require('./additional/ToteAdditionalContainer'),
  FreePurchaseProduct: () => require('./free-purchase/FreePurchaseProductContainer'),
  PurchasedList: () => require('./history/PurchasedListContainer'),
};
