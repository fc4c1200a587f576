import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function MemberDressingListContainer() {
  return <ScreenPlaceholder />;
}
