import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SatisfiedProductContainer() {
  return <ScreenPlaceholder />;
}
