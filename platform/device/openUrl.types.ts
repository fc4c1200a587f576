/** Hands an address to the system. Never rejects: what the system can't open is left alone. */
export type OpenUrl = (address: string) => Promise<void>;
