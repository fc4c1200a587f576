import type { WantedPlan } from './join/planRules';

/** This area's routes, each with the parameters that it takes. */
interface PlansRoutes {
  JoinMember:
    | (WantedPlan & {
        /** Where a renewal leads. */
        successRoute?: string;
        /** Runs after a renewal. */
        refresh?: () => void;
      })
    | undefined;
  JoinMemberList: { occasion_filter?: string | null } | undefined;
  ChangeMember: undefined;
  TransferMember: undefined;
  UnionMember: undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends PlansRoutes {}
}
