/** What the gateway needs of the stores, which stand above it. */
interface GatewayStores {
  appStore: { currentVersion: string };
  currentCustomerStore: { signOutCount: number; cookie: unknown; getCookies(): void };
}

let stores: GatewayStores | undefined;

/**
 * Called once, at the start. Without it requests go out all the same, but carry no version and
 * know of no sign-out, which is enough for most tests.
 */
export function connectGateway(to: GatewayStores): void {
  stores = to;
}

export const connectedStores = () => stores;
