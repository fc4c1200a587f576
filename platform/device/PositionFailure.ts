export const POSITION_TIMEOUT_MS = 30_000;

// Browsers use the same numbers.
export const POSITION_CODES = { notPermitted: 1, switchedOff: 2, timedOut: 3 } as const;

export class PositionFailure extends Error {
  readonly code: number;

  constructor(code: number) {
    super(`No position (code ${code})`);
    this.code = code;
  }
}
