/*
 * Declares the analytics operations on top of `connectVendor`. Commands return nothing and report
 * a failure instead of throwing it; only `getAnonymousId` answers, by a promise. Until
 * `vendors.mayRun` is true, commands are dropped and the id is null, so `init` must come after her
 * consent.
 */
import { connectVendor } from './connectVendor';

export type AnalyticsProperties = Record<string, unknown>;

const sdk = connectVendor('analytics', 'AnalyticsModule');

/** The analytics SDK itself. Screens send their events through `AnalyticsTracker`. */
export const analytics = {
  init: sdk.command<[options: { server_url: string; show_log: boolean }]>('init'),
  login: sdk.command<[customerId: string]>('login'),
  logout: sdk.command('logout'),

  track: sdk.command<[event: string, properties: AnalyticsProperties | undefined]>('track'),
  trackViewScreen: sdk.command<[name: string, properties: AnalyticsProperties]>('trackViewScreen'),
  trackInstallation:
    sdk.command<[event: string, properties: AnalyticsProperties]>('trackInstallation'),
  /** Uploads the waiting events at once. */
  flush: sdk.command('flush'),

  registerSuperProperties: sdk.command<[AnalyticsProperties]>('registerSuperProperties'),
  profileSet: sdk.command<[AnalyticsProperties]>('profileSet'),
  profileIncrement: sdk.command<[name: string, by: number]>('profileIncrement'),

  getAnonymousId: sdk.query<[], string | null>('getAnonymousId', {
    unavailable: null,
    // The same for every browser, so it can't tell visitors apart.
    standIn: () => 'browser-visitor',
  }),
};
