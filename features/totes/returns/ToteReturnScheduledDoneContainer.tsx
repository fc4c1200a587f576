import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ToteReturnScheduledDoneContainer() {
  return <ScreenPlaceholder />;
}
