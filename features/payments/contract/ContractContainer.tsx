import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ContractContainer() {
  return <ScreenPlaceholder />;
}
