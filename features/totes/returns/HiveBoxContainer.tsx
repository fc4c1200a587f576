import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function HiveBoxContainer() {
  return <ScreenPlaceholder />;
}
