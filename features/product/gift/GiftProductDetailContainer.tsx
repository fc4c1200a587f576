import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function GiftProductDetailContainer() {
  return <ScreenPlaceholder />;
}
