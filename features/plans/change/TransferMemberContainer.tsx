import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function TransferMemberContainer() {
  return <ScreenPlaceholder />;
}
