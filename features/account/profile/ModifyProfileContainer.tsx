import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ModifyProfileContainer() {
  return <ScreenPlaceholder />;
}
