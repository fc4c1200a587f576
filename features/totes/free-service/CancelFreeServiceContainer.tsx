import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function CancelFreeServiceContainer() {
  return <ScreenPlaceholder />;
}
