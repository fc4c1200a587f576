import { Dimensions } from 'react-native';

/** Handed to screens like a store, but not observable: a resize redraws nothing. */
export const UIScreen = {
  get window(): { width: number; height: number } {
    return Dimensions.get('window');
  },
};
