import type { SeedFlags } from '@/service/types';

/** The device's documents after an earlier visit. Her home then opens at once, and nothing over it. */
export function earlierVisit(customer: SeedFlags['customer'] = 'member', id: string | null) {
  const isExpiredSubscriber = customer === 'expired';
  const isSubscriber = customer === 'member' || isExpiredSubscriber;

  return {
    app: { isInstall: true, isGuided: true, userAgreementAccepted: true },
    currentCustomer: { id, isSubscriber, isExpiredSubscriber },
    // They would lie over what she does next.
    guide: {
      productGuideShowed: true,
      toteCartGuideShowed: true,
      oldToteCartGuideShowed: true,
      toteCartFreeService: true,
    },
    // Without a persona, all others are first led to its introduction.
    ...(!isSubscriber && { userPersonaStore: { portrait: { id: '3', name: '优雅通勤' } } }),
  };
}
