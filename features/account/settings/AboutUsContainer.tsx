import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function AboutUsContainer() {
  return <ScreenPlaceholder />;
}
