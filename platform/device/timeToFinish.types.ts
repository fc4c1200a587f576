/** Lets the app go on until `work` has ended, though she has left it meanwhile, if the system grants it. */
export type TimeToFinish = <Result>(work: Promise<Result>) => Promise<Result>;
