import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ConfirmNameContainer() {
  return <ScreenPlaceholder />;
}
