import { UIScreen } from '@/stores/app/UIScreen';
import { useWhenScrolled } from './feedHooks';

/** Whether the feed is scrolled by a whole window or more. */
export const useIsFarDown = () => useWhenScrolled((offset) => offset >= UIScreen.window.height);
