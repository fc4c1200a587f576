import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ToteReturnContainer() {
  return <ScreenPlaceholder />;
}
