import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function FreeServiceActiveContainer() {
  return <ScreenPlaceholder />;
}
