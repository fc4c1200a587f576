/** The law, and the stores, want her consent before any vendor's code runs. */
export const vendors = { mayRun: false };
