import { useEffect, useState } from 'react';
import type { PayingScreen } from './PayingScreen';

/** The paying side of a plan screen, for as long as it stands. */
export function usePayingScreen<Own extends PayingScreen>(make: () => Own): Own {
  const [screen] = useState(make);
  useEffect(() => screen.open(), [screen]);
  return screen;
}
