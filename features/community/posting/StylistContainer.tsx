import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function StylistContainer() {
  return <ScreenPlaceholder />;
}
