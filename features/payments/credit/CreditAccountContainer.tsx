import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function CreditAccountContainer() {
  return <ScreenPlaceholder />;
}
