import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';

export default function EditSizeContainer() {
  return <ScreenPlaceholder />;
}
