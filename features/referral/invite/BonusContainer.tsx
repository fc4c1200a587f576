import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function BonusContainer() {
  return <ScreenPlaceholder />;
}
