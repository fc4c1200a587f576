import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function UnsuccessfulReferralsContainer() {
  return <ScreenPlaceholder />;
}
