import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ProductOutstock() {
  return <ScreenPlaceholder />;
}
