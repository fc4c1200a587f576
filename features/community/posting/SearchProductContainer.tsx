import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SearchProductContainer() {
  return <ScreenPlaceholder />;
}
