/*
 * Turns a membership's status and promo code into a message and a button title, and leaves the
 * drawing to StatusRow.
 */
import { TRIAL_PROMO_CODES } from '@/common/TRIAL_PROMO_CODES';
import type { Maybe } from '@/stores/records';
import { describeTerm, isTrial } from './membershipTexts';
import { StatusRow } from './StatusRow';

/**
 * Taken by position: another order in the list would exchange the texts for the two ended trials.
 */
const [FREE_TOTE_TRIAL, WEEK_TRIAL] = TRIAL_PROMO_CODES;

interface Props {
  isValidSubscriber: boolean;
  status: Maybe<string>;
  promoCode: Maybe<string>;
  subscriptionDate: string;
  joinMember(): void;
}

/**
 * The first match wins. A valid subscriber gets her term even with the status "cancelled"; a
 * status other than "active" or "cancelled" gives an empty text. Just for a cancelled one does the
 * promo code choose the wording.
 */
function getStatusMessage({ isValidSubscriber, status, promoCode, subscriptionDate }: Props) {
  if (isValidSubscriber || status === 'active') return describeTerm(subscriptionDate);
  if (status !== 'cancelled') return '';
  if (promoCode === FREE_TOTE_TRIAL) return '你的体验已结束';
  return promoCode === WEEK_TRIAL ? '你的7天体验会员已结束' : '你的会员已过期';
}

/** The membership's status on its own. No screen places it at present. */
export function AccountSubscription(props: Props) {
  return (
    <StatusRow
      message={getStatusMessage(props)}
      buttonTitle={isTrial(props.promoCode) ? '加入会员' : '立即续费'}
      joinMember={props.joinMember}
    />
  );
}
