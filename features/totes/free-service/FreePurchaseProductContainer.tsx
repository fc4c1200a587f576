/*
 * Draws the common placeholder; it takes no params and keeps no state.
 */
import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function FreePurchaseProductContainer() {
  return <ScreenPlaceholder />;
}
