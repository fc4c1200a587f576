import type { Answer } from '../../core/Answer';
import type { Friend } from './friends';
import type { Person } from './people';

export const LEVELS = {
  gold: { name: '黄金推荐官', ratio: 0.15 },
  platinum: { name: '白金推荐官', ratio: 0.175 },
  diamond: { name: '钻石推荐官', ratio: 0.2 },
};
export const RENEWAL_RATIO = 0.07;
export const MENTOR_RATIO = 0.03;

export interface CrewMember {
  person: Person;
  joinedAt: string;
  isRemoved: boolean;
}

export interface SoldPlan {
  name: string;
  months: number;
  /** In fen. */
  paid: number;
}

export interface Commission {
  type: 'FirstCharge' | 'Renewal' | 'MyRenewal' | 'youzan';
  /** Missing for her own renewal and for the outside shop. */
  friend?: Friend;
  /** The sale is this team member's. */
  seller?: CrewMember;
  plan: SoldPlan;
  ratio: number;
  paidAt: string;
  settledAt?: string;
}

/** All that a salesman's figures are reckoned from. Each list has its latest entry first. */
export interface Books {
  level: keyof typeof LEVELS;
  isRemoved: boolean;
  crew: CrewMember[];
  commissions: Commission[];
  withdrawals: Answer<'SalesmanWithdraw'>[];
}

/** In fen. */
export const amountOf = ({ plan, ratio }: Commission) => Math.round(plan.paid * ratio);

export const sumOf = (commissions: Commission[]) =>
  commissions.reduce((sum, commission) => sum + amountOf(commission), 0);

export const isSettled = ({ settledAt }: Commission) => !!settledAt;
