/** What the gateway needs of the stores, which stand above it. */
interface GatewayStores {
  appStore: { currentVersion: string };
  currentCustomerStore: {
    cookie: unknown;
    getCookies(): void;
    setCookie(): Promise<boolean>;
  };
  session: { state: string; person: number; login: number; regain(): void };
  /** Her session has ended. Resolves with whether she has signed in again. */
  renewSession?(): Promise<boolean>;
}

let stores: GatewayStores | undefined;

/**
 * Called once, at the start. Without it requests go out all the same, but carry no version and
 * know of no session, which is enough for most tests.
 */
export function connectGateway(to: GatewayStores): void {
  stores = to;
}

export const connectedStores = () => stores;
