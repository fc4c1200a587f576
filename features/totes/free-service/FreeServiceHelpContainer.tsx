import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function FreeServiceHelpContainer() {
  return <ScreenPlaceholder />;
}
