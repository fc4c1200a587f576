import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ReferralProgressContainer() {
  return <ScreenPlaceholder />;
}
