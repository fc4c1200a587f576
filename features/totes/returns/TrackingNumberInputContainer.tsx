import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function TrackingNumberInputContainer() {
  return <ScreenPlaceholder />;
}
