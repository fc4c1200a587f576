import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function JoinMemberContainer() {
  return <ScreenPlaceholder />;
}
