import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function OpenFreeServiceSuccessfulContainer() {
  return <ScreenPlaceholder />;
}
