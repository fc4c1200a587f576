import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RedeemInputContainer() {
  return <ScreenPlaceholder />;
}
