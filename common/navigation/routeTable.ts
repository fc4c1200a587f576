import type { Route } from './route';

/** Every route by its name. `connectStores` fills it, as the areas that declare them stand above. */
export const routeTable: Partial<Record<string, Route>> = {};

/** Whether a visitor would find nothing there, or wait for ever. */
export const needsCustomer = (route: string) => !!routeTable[route]?.needsCustomer;

export const isOutcome = (route: string) => !!routeTable[route]?.isOutcome;
