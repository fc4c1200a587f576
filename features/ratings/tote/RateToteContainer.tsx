import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RateToteContainer() {
  return <ScreenPlaceholder />;
}
