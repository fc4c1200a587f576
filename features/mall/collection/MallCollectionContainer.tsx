import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function MallCollectionContainer() {
  return <ScreenPlaceholder />;
}
