import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function StyleAndSizeContainer() {
  return <ScreenPlaceholder />;
}
