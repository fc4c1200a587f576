import { runInThisContext } from 'node:vm';

/** With the minutes that the engine counts from there to UTC, in January. */
const ZONES = [
  ['Asia/Tokyo', -540],
  ['America/Los_Angeles', 480],
  ['Asia/Kathmandu', -345],
] as const;

/** Jest gives a test a copy of the environment. The engine reads the zone from the real one. */
const setZone = (zone?: string) =>
  runInThisContext(zone ? `process.env.TZ = '${zone}'` : 'delete process.env.TZ');

/** Declares the same tests for phones in several zones. */
export function inZones(declare: () => void) {
  describe.each(ZONES)('in %s', (zone, minutes) => {
    const before = process.env.TZ;
    beforeAll(() => {
      setZone(zone);
      expect(new Date(2024, 0).getTimezoneOffset()).toBe(minutes);
    });
    afterAll(() => setZone(before));
    declare();
  });
}
