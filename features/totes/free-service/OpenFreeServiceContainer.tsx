import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function OpenFreeServiceContainer() {
  return <ScreenPlaceholder />;
}
