import type { Screens } from '@/common/navigation/route';
import type { plansRoutes } from './routes';

/** The file of each route's screen. Apart from the routes, as a browser loads screens after the start. */
export const plansScreens: Screens<typeof plansRoutes> = {
  JoinMember: () =>
    require('./join/JoinMemberContainer') as typeof import('./join/JoinMemberContainer'),
  JoinMemberList: () =>
    require('./join/holiday/JoinMemberListContainer') as typeof import('./join/holiday/JoinMemberListContainer'),
  ChangeMember: () =>
    require('./change/ChangeMemberContainer') as typeof import('./change/ChangeMemberContainer'),
  TransferMember: () =>
    require('./change/TransferMemberContainer') as typeof import('./change/TransferMemberContainer'),
  UnionMember: () =>
    require('./join/UnionMemberContainer') as typeof import('./join/UnionMemberContainer'),
};
