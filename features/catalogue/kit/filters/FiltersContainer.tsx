/*
 * Fills the panel with the shared screen placeholder, taking no props.
 */
import { ScreenPlaceholder } from '../../../../common/placeholder/ScreenPlaceholder';

export default function FiltersContainer() {
  return <ScreenPlaceholder />;
}
