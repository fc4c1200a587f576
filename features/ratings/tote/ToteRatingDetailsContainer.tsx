import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ToteRatingDetailsContainer() {
  return <ScreenPlaceholder />;
}
