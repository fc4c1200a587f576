import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function SearchInputContainer() {
  return <ScreenPlaceholder />;
}
