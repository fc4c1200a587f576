import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ProductSizeChartContainer() {
  return <ScreenPlaceholder />;
}
