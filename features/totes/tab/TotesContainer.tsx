import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function TotesContainer() {
  return <ScreenPlaceholder />;
}
