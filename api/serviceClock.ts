const MONTHS = 'JanFebMarAprMayJunJulAugSepOctNovDec';
/** A smaller difference may come from the answer's way. */
const LEAST_DIFFERENCE_MS = 20_000;

/** How far the phone's own clock is ahead. */
let ahead = 0;

/** The service's time, for whatever ends when the service says: a phone may be minutes off. */
export const serviceNow = () => Date.now() - ahead;

/** Takes an answer's date, such as "Tue, 15 Nov 2033 08:12:31 GMT", which not every engine reads. */
export function readServiceTime(date: string | null): void {
  const [, day, month = '', year, ...time] =
    /(\d+) (\w+) (\d+) (\d+):(\d+):(\d+) GMT/.exec(date ?? '') ?? [];
  const [hours, minutes, seconds] = time.map(Number);
  const place = MONTHS.indexOf(month) / 3;
  const difference =
    Date.now() - Date.UTC(Number(year), place, Number(day), hours, minutes, seconds);
  if (Number.isNaN(difference)) return;
  ahead = Math.abs(difference) < LEAST_DIFFERENCE_MS ? 0 : difference;
}
