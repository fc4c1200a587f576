import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ServiceHoldContainer() {
  return <ScreenPlaceholder />;
}
