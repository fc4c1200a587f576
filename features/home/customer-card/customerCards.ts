/*
 * Holds the cards that the app knows, keyed by the service's code, and answers two questions about
 * a code: which card it is, and how the panel should show it. Both go through `findCard`, so a
 * card that can't be found is never called valid. The buttons' actions get the navigation and the
 * tote as arguments when tapped, which is why the table can be built once, on loading.
 */
import { CustomerService } from '@/common/customerService/CustomerService';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import type { PanelOptions } from '@/stores/app/PanelStore';
import type { CustomerCard } from '@/stores/app/PopupsStore';
import type { Maybe } from '@/stores/records';
import { returnFreeItems, returnTote, startFirstTote } from '../toteErrands';
import type { PanelButton } from './ButtonPanel';
import { CODE_TYPE } from './CODE_TYPE';
import {
  P102AConfig,
  P102BConfig,
  P102CConfig,
  type Questionnaire,
} from './tote-feeling/questionnaires';

const { UNKNOW, TOTE_FEELING, TOTE_TETURN_REMIND, FIRST_TOTE, TOTE_ABNORMAL } = CODE_TYPE;

/**
 * A button without `act` only answers the card.
 */
export interface ReminderButton extends PanelButton {
  /** Runs before the card finishes. */
  act?(navigation: AppNavigation, tote: Maybe<CustomerCard['tote']>): void;
}

/**
 * `kind` keeps the three sorts of reminders apart, though one view draws them all from the same
 * fields.
 */
export interface Reminder {
  kind: typeof TOTE_TETURN_REMIND | typeof FIRST_TOTE | typeof TOTE_ABNORMAL;
  title: string;
  message: string;
  buttons: ReminderButton[];
}

/** Its kind decides the view. The advisor's card belongs to none. */
type Card =
  Reminder | { kind: typeof TOTE_FEELING; questionnaire: Questionnaire } | { kind: typeof UNKNOW };

/**
 * Gives a button the filled look; the others are outlined.
 */
const highlighted = (value: string, act: ReminderButton['act']): ReminderButton => ({
  value,
  type: 'highLight',
  act,
});

/**
 * It has no action, so a tap only sends this label as the answer and closes the card. The label is
 * part of what the service receives, so rewording it changes the answer too.
 */
const LATER = { value: '稍后再说' };
/**
 * One object shared by several cards, like LATER and ORDER, so a change here shows on each of
 * them.
 */
const RETURN = highlighted('去归还', returnTote);
const ORDER = highlighted('去下单', (navigation) => navigation.push('ShoppingCar'));

/**
 * The keys are plain strings, so the compiler won't notice a misspelt code. Such a card would just
 * never be found. The `kind` of an entry decides which other fields it must have.
 */
const CARDS: Record<string, Card> = {
  first_tote_delivered_at_5day_not_place_order_next_tote_or_not_scheduled_pickup: {
    kind: TOTE_FEELING,
    questionnaire: P102AConfig,
  },
  first_tote_delivered_at_5day_not_wear: { kind: TOTE_FEELING, questionnaire: P102BConfig },
  first_tote_delivered_next_tote_not_delivered_style_not_completed: {
    kind: TOTE_FEELING,
    questionnaire: P102CConfig,
  },

  return_remind_return_free_service_with_prev_tote: {
    kind: TOTE_TETURN_REMIND,
    title: '归还提醒',
    message: '请在新衣箱签收后48小时内同时归还raz和上个衣箱',
    buttons: [LATER, RETURN],
  },
  return_remind_need_return_free_service_alone_not_scheduled_pickup: {
    kind: TOTE_TETURN_REMIND,
    title: '归还提醒',
    message: '请在新衣箱签收后48小时内归还raz',
    buttons: [LATER, highlighted('去归还', returnFreeItems)],
  },
  return_remind_delivered_more_then_48hour_not_scheduled_pickup: {
    kind: TOTE_TETURN_REMIND,
    title: '归还提醒',
    message: '新衣箱签收已超过48小时，请尽快归还上个衣箱，以免产生滞还金',
    buttons: [LATER, RETURN],
  },
  return_remind_scheduled_pickup_and_delivered_at_48hour_without_shunfeng_route: {
    kind: TOTE_TETURN_REMIND,
    title: '归还提醒',
    message: '请确认归还的衣箱快递员是否已经取件，如有问题请及时联系客服，以免产生商品滞还金',
    buttons: [{ value: '我知道了' }],
  },

  first_tote_without_place_order_without_tote_cart: {
    kind: FIRST_TOTE,
    title: '开启第一个衣箱',
    message: '欢迎加入米沃衣箱，请尽快开启你的第一个衣箱',
    buttons: [highlighted('立即开启', startFirstTote)],
  },
  first_tote_without_place_order_without_pass_identity: {
    kind: FIRST_TOTE,
    title: '下单第一个衣箱',
    message: '实名认证遇到困难？可联系客服寻求帮助',
    buttons: [LATER, highlighted('联系客服', () => CustomerService.toCustomerService())],
  },
  first_tote_without_place_order_with_tote_cart: {
    kind: FIRST_TOTE,
    title: '下单第一个衣箱',
    message: '你的第一个衣箱还没下单，请尽快下单',
    buttons: [LATER, ORDER],
  },

  disabled_and_unscheduled_return_tote: {
    kind: TOTE_ABNORMAL,
    title: '归还提醒',
    message: '会员过期后需要归还全部衣箱，现在\n续费可以继续使用',
    buttons: [
      { value: '去归还', act: returnTote },
      highlighted('去续费', (navigation) => navigation.push('JoinMember')),
    ],
  },
  tote_transaction_needs_payment: {
    kind: TOTE_ABNORMAL,
    title: '支付提醒',
    message: '你有一笔订单需要支付，请尽快处理',
    buttons: [highlighted('去看看', (navigation) => navigation.push('PaymentPending'))],
  },
  remind_place_order_without_tote_in_hand: {
    kind: TOTE_ABNORMAL,
    title: '会员期提醒',
    message: '会员期正在流失，你还有新衣箱可以下单',
    buttons: [LATER, ORDER],
  },

  remind_add_adviser: { kind: UNKNOW },
};

/**
 * A map finds only the entries put into it, whereas reading CARDS directly would also find
 * inherited names such as 'constructor'. Its key type admits null and undefined, which find
 * nothing.
 */
const BY_CODE = new Map<Maybe<string>, Card>(Object.entries(CARDS));

/** The service may name a card that is newer than this app. */
export const findCard = (card_code: Maybe<string>) => BY_CODE.get(card_code);

/**
 * Added to the panel's options for the advisor's card alone. The transparent background leaves
 * just the card itself to be seen, centred in its row.
 */
const FLOATING: PanelOptions = {
  componentType: 'Float',
  contentStyle: { flexDirection: 'row', justifyContent: 'center', backgroundColor: 'transparent' },
};

/** Whether the app can show this card, and with which options of the panel. */
export function getValidCustomerCard(card_code: Maybe<string>): {
  isValid: boolean;
  config?: PanelOptions;
} {
  const card = findCard(card_code);
  // Without a card there is no `config` either, so callers have to look at `isValid` first.
  if (!card) return { isValid: false };
  // For 'remind_add_adviser' the floating options are merged in. For any other kind the spread
  // value is false, which adds nothing and leaves just `backgroundDisabled`.
  return {
    isValid: true,
    config: { backgroundDisabled: true, ...(card.kind === UNKNOW && FLOATING) },
  };
}
