import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function UpdateCurrentCityContainer() {
  return <ScreenPlaceholder />;
}
