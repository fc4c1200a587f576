import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function RecruitSalesmanContainer() {
  return <ScreenPlaceholder />;
}
