import { requireOptionalNativeModule } from 'expo';
import type { TimeToFinish } from './timeToFinish.types';

/** Only iPhones have it. Android lets the app go on by itself. */
const shell = requireOptionalNativeModule<{ takeTime(): void; giveTimeBack(): void }>(
  'MivoraShell',
);

let underWay = 0;

export const timeToFinish: TimeToFinish = (work) => {
  underWay += 1;
  // Each time, as iOS may have ended what an earlier one has asked for.
  shell?.takeTime();
  return work.finally(() => {
    underWay -= 1;
    if (!underWay) shell?.giveTimeBack();
  });
};
