import MySatisfiedClosetContainer from '../closet/MySatisfiedClosetContainer';
import { SwapClosetList } from '../closet/SwapClosetList';
import { Collections } from './collections/Collections';
import { SwapAccessoryList, SwapClothingList, SwapOccasionList } from './SwapList';

/** What a swap screen can show, as its whole content or as a tab. */
export const SwapTabs = {
  Collections,
  Clothing: SwapClothingList,
  Closet: SwapClosetList,
  Accessory: SwapAccessoryList,
  Occasion: SwapOccasionList,
  Satisfied: MySatisfiedClosetContainer,
};
