/*
 * Declares the routes of the plans with the params that each accepts, and adds those params to the
 * app's RouteParams, so that screens and links to them are checked by the compiler.
 */
import { noSwipe, type ParamsOf, route } from '@/common/navigation/route';
import type { WantedPlan } from './join/planRules';

/** This area's routes. */
export const plansRoutes = {
  JoinMember: route<
    | (WantedPlan & {
        /** Where a renewal leads. */
        successRoute?: string;
        /** Runs after a renewal. */
        refresh?: () => void;
      })
    | undefined
  >(),
  JoinMemberList: route<{ occasion_filter?: string | null } | undefined>(),
  ChangeMember: route({ needsCustomer: true, options: noSwipe }),
  TransferMember: route({ needsCustomer: true }),
  UnionMember: route({ needsCustomer: true }),
};

/**
 * This merges into the interface by its name, so a route added to plansRoutes needs no second
 * entry here.
 */
declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends ParamsOf<typeof plansRoutes> {}
}
