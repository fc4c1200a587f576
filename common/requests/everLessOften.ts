const LONGEST_WAIT_S = 8;

/** The wait after a round, for a poll that only waits for the service to recover. */
export const everLessOften = (round: number) => Math.min(round, LONGEST_WAIT_S) * 1000;
