import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ToteFirstContainer() {
  return <ScreenPlaceholder />;
}
