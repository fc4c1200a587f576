import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function CustomizedToteContainer() {
  return <ScreenPlaceholder />;
}
