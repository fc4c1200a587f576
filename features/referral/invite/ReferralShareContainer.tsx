import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ReferralShareContainer() {
  return <ScreenPlaceholder />;
}
