import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SceneContainer() {
  return <ScreenPlaceholder />;
}
