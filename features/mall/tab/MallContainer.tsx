import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function MallContainer() {
  return <ScreenPlaceholder />;
}
