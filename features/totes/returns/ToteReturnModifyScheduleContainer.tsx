import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ToteReturnModifyScheduleContainer() {
  return <ScreenPlaceholder />;
}
