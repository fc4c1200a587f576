import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function BasicSizeContainer() {
  return <ScreenPlaceholder />;
}
