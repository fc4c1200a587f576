import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ToteReturnDetailContainer() {
  return <ScreenPlaceholder />;
}
