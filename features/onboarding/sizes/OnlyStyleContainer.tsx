import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function OnlyStyleContainer() {
  return <ScreenPlaceholder />;
}
