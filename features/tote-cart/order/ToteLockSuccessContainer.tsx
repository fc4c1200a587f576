import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ToteLockSuccessContainer() {
  return <ScreenPlaceholder />;
}
