import type { ParamList, RouteName } from './ScreenProps';

type CallbackIn<Params> = Params extends object
  ? {
      [Key in keyof Params]-?: NonNullable<Params[Key]> extends (...args: never[]) => unknown
        ? Key
        : never;
    }[keyof Params]
  : never;

/** The names of all parameters that are functions: the compiler finds a missing or a needless one. */
type CallbackParam = { [Name in RouteName]: CallbackIn<ParamList[Name]> }[RouteName];

const callbackParams: Record<CallbackParam, true> = {
  bindTelephoneSuccess: true,
  cancelContract: true,
  cityChange: true,
  completeOnboarding: true,
  onBound: true,
  onChangeCurrentCity: true,
  onConfirmAdd: true,
  onConfirmEdit: true,
  onFinishedQuiz: true,
  onPick: true,
  onRefreshSizeChart: true,
  onSelect: true,
  onSelectedProductsChanged: true,
  onUpdateSalesCode: true,
  openFitFirstSuccess: true,
  refresh: true,
  refreshRatingToteStatus: true,
  renounceTagging: true,
  resetReturnTime: true,
  selectAddress: true,
  signOutCustomer: true,
  updataProductCustomerPhotos: true,
  updateCurrentAddress: true,
  updateRelatedProducts: true,
  updateStickers: true,
};

/** A link or a push can only bring data: a text in the place of a function would break the screen. */
export const isFalseCallback = (name: string, value: unknown) =>
  name in callbackParams && typeof value !== 'function';
