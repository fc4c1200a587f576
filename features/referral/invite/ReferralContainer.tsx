import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ReferralContainer() {
  return <ScreenPlaceholder />;
}
