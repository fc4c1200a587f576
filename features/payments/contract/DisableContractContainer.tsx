import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function DisableContractContainer() {
  return <ScreenPlaceholder />;
}
