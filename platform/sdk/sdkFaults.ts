const reported = new Set<string>();

/** Start-up says who is told. */
export const sdkFaults = { tell(_method: string, _error: unknown) {} };

/** Once for each method: some are called at every scroll. */
export function reportFault(method: string, error: unknown) {
  if (reported.has(method)) return;
  reported.add(method);
  sdkFaults.tell(method, error);
}
