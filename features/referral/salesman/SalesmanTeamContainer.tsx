import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function SalesmanTeamContainer() {
  return <ScreenPlaceholder />;
}
