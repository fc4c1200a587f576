import { ScreenPlaceholder } from '../../../common/placeholder/ScreenPlaceholder';

export default function SearchProductResultContainer() {
  return <ScreenPlaceholder />;
}
