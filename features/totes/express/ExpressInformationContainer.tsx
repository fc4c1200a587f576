import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function ExpressInformationContainer() {
  return <ScreenPlaceholder />;
}
