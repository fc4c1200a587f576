import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function HybridCollctionsContainer() {
  return <ScreenPlaceholder />;
}
