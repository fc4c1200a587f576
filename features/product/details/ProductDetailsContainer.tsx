import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ProductDetailsContainer() {
  return <ScreenPlaceholder />;
}
