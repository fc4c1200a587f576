import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function DeleteAccountContainer() {
  return <ScreenPlaceholder />;
}
