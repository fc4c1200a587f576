import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function PreferencesContainer() {
  return <ScreenPlaceholder />;
}
