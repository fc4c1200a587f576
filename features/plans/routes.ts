/** This area's routes, each with the parameters that it takes. */
export interface PlansRoutes {
  JoinMember: object | undefined;
  JoinMemberList: object | undefined;
  ChangeMember: object | undefined;
  TransferMember: object | undefined;
  UnionMember: object | undefined;
}

declare module '@/common/navigation/ScreenProps' {
  interface RouteParams extends PlansRoutes {}
}
