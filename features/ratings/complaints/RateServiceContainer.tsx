import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RateServiceContainer() {
  return <ScreenPlaceholder />;
}
