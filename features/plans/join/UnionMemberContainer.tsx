import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function UnionMemberContainer() {
  return <ScreenPlaceholder />;
}
