import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function MyClosetContainer() {
  return <ScreenPlaceholder />;
}
