import { chinaNow, readDate } from '@/platform/clocks';

interface SubscriptionStatus {
  /** She has a subscription, be it valid or expired. */
  isSubscriber: boolean;
  isValidSubscriber: boolean;
  isExpiredSubscriber: boolean;
  /** Despite its name, how many days ago the subscription expired; -1 unless that is known. */
  expiresInDays: number;
  /** The last paid day, as it is shown. */
  subscriptionDate: string;
}

interface Subscriber {
  subscription?: { id?: string | null; billing_date?: string | null } | null;
}

export function computeSubscriptionStatus({ subscription }: Subscriber): SubscriptionStatus {
  const isSubscriber = Boolean(subscription?.id);
  // Without a paid period the server sends "N/A" or null.
  const lastPaidDay = readDate(subscription?.billing_date)?.startOf('day');
  if (!lastPaidDay) {
    return {
      isSubscriber,
      isValidSubscriber: false,
      isExpiredSubscriber: isSubscriber,
      expiresInDays: subscription ? -1 : 1,
      subscriptionDate: '',
    };
  }

  const daysOver = chinaNow().startOf('day').diff(lastPaidDay, 'day');
  return {
    isSubscriber,
    isValidSubscriber: daysOver <= 0,
    isExpiredSubscriber: isSubscriber && daysOver > 0,
    expiresInDays: daysOver > 0 ? daysOver : -1,
    subscriptionDate: lastPaidDay.format('YYYY年MM月DD日'),
  };
}
