import type { Answer } from '../../core/Answer';
import { dateIn } from '../../core/dates';
import { seedFlag, type World } from '../../core/World';

type Fields = Answer<'Subscription'>;

export const PENDING_HOLD = {
  status: 'pending_hold',
  on_hold: false,
  can_hold_subscription: false,
} satisfies Fields;

export const ON_HOLD = { ...PENDING_HOLD, status: 'on_hold', on_hold: true } satisfies Fields;

/** The period starts once her first tote is sent, or after so many days. Its end moves until then. */
export const NOT_STARTED = {
  billing_date_extending: true,
  remain_additional_days: 7,
} satisfies Fields;

const STATES = {
  running: () => ({}),
  pendingHold: () => ({ ...PENDING_HOLD, hold_date: dateIn(10) }),
  onHold: () => ({ ...ON_HOLD, hold_date: dateIn(10) }),
  notStarted: () => NOT_STARTED,
  notStartedOnHold: () => ({ ...NOT_STARTED, ...ON_HOLD, hold_date: dateIn(10) }),
  endsSoon: () => ({ billing_date: dateIn(2) }),
  neverBilled: () => ({ billing_date: 'N/A' }),
  occasionEnded: () => ({
    status: 'cancelled',
    billing_date: dateIn(-3),
    totes_left: 0,
    totes_left_tips: null,
    can_hold_subscription: false,
    display_name: '度假卡',
    subscription_type: { id: '18', occasion: 'vacation', display_name_v2: '度假卡' },
  }),
} satisfies Record<string, () => Fields>;

type State = keyof typeof STATES;

export const membership = seedFlag('membership', Object.keys(STATES) as [State, ...State[]]);

/** In what the sample member's subscription differs from a running one. */
export const seededMembership = (world: World): Fields => STATES[membership.of(world)]();
