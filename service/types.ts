/** What tests and scripts send to the steering addresses, and get back. */
import type { CustomerKind } from './areas/customers/sampleCustomers';

export type { NextRule } from './core/nextRules';
export type { LoggedRequest } from './core/requestLog';
export type { Line } from './core/slowLine';

/** POST /_service/seed. Each area names its own flags. */
export interface SeedFlags {
  customer?: CustomerKind | 'visitor';
  [flag: string]: string | number | boolean | string[] | undefined;
}

/** All null for a visitor. */
export interface SeedAnswer {
  customerId: string | null;
  telephone: string | null;
  session: string | null;
}
