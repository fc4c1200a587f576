import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function MeStyleShapeContainer() {
  return <ScreenPlaceholder />;
}
