import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function PrivacyContainer() {
  return <ScreenPlaceholder />;
}
