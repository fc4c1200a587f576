import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function CreateMemberContainer() {
  return <ScreenPlaceholder />;
}
