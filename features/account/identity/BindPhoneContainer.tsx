import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function BindPhoneContainer() {
  return <ScreenPlaceholder />;
}
