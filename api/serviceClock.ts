let ahead = 0;

/** What the service's times are to be compared with: a phone's own clock may be minutes off. */
export const serviceClock = {
  now: () => Date.now() + ahead,

  /** By the date that each answer carries. It counts whole seconds, so this clock is never early. */
  set(date: string | null): void {
    const time = Date.parse(date ?? '');
    if (time) ahead = time - Date.now();
  },
};
