import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ModifyNameContainer() {
  return <ScreenPlaceholder />;
}
