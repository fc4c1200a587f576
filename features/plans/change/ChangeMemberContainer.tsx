import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ChangeMemberContainer() {
  return <ScreenPlaceholder />;
}
