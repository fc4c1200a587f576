import type { QUERY_ME } from '@/api/groups/me';
import { defineStore } from '../defineStore';
import type { Answer, Maybe } from '../records';
import { storeAnswer } from '../storeAnswer';

/** Its amounts are in fen. */
export type Salesman = Answer<typeof QUERY_ME, 'salesman'>;

/** The customer as a salesman ("推荐官"). */
export class SalesmanStore {
  /** Null when she is none. */
  salesman: Salesman | null = null;
  // The payout account of her last withdrawal.
  withdrawalName: string | null = null;
  withdrawalAlipayAccount: string | null = null;

  constructor() {
    defineStore<SalesmanStore>(this, {
      saved: {
        key: 'salesmanStore',
        fields: { salesman: 'whole', withdrawalName: 'plain', withdrawalAlipayAccount: 'plain' },
      },
    });
  }

  /** Takes whatever answer or payload has her record. */
  updateSalesman(answer: { salesman: Maybe<Salesman> }): void {
    storeAnswer<SalesmanStore>(this, answer, { salesman: answer.salesman });
  }

  updateWithdrawal(name: string, alipayAccount: string): void {
    this.withdrawalName = name;
    this.withdrawalAlipayAccount = alipayAccount;
  }
}
