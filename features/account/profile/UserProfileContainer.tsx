import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function UserProfileContainer() {
  return <ScreenPlaceholder />;
}
