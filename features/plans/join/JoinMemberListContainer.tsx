import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function JoinMemberListContainer() {
  return <ScreenPlaceholder />;
}
