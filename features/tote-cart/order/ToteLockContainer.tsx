import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ToteLockContainer() {
  return <ScreenPlaceholder />;
}
