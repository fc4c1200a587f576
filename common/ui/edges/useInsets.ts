import { use } from 'react';
import { type Edge, type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { TakenContext } from './EdgesTaken';

/** How far the notch and the system bars reach in here: 0 where a parent has made the room. */
export function useInsets(): EdgeInsets {
  const ofWindow = use(SafeAreaInsetsContext);
  const taken = use(TakenContext);
  const rest = (edge: Edge) => Math.max(0, (ofWindow?.[edge] ?? 0) - taken[edge]);
  return { top: rest('top'), right: rest('right'), bottom: rest('bottom'), left: rest('left') };
}
