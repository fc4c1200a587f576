import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { routes } from '../routes';

/** What the main stack opens above `root`, with its options. */
export const mainRoutes: Record<string, NativeStackNavigationOptions | undefined> =
  Object.fromEntries(
    Object.entries(routes)
      .filter(([, { heldBy }]) => !heldBy)
      .map(([name, { options }]) => [name, options]),
  );
