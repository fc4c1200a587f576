/** What may follow a placed order: a questionnaire, and the invitation to a free purchase. */
import type { Answer } from '../../core/Answer';
import { hoursSince } from '../../core/dates';
import { seedFlag, type World } from '../../core/World';
import { scene } from '../../pictures/addresses';
import { inSampleSize } from '../catalogue/sampleProducts';
import type { Customer } from '../customers/sampleCustomers';
import { addFreePurchase } from '../totes/makeTote';
import { findTote } from '../totes/totesOf';

export const orderSequel = seedFlag('orderSequel', [
  'none',
  'questionnaire',
  'freePurchase',
  'both',
]);

/**
 * Ids of the products that an accepted invitation adds to the tote. The slot count follows this
 * list, but the wording of abort_part_one says 2 in plain text and has to be kept in step by hand.
 */
const BASICS = ['108', '112'];
const OPEN_FOR_MINUTES = 5;

const QUESTIONNAIRE = {
  theme_question: '这次选衣顺利吗？',
  improvement_question: '哪里还可以做得更好？',
  options: [
    { key: 'style', value: '喜欢的款式太少' },
    { key: 'stock', value: '想要的尺码没货' },
    { key: 'search', value: '不容易找到想要的' },
    { key: 'size', value: '拿不准尺码' },
  ],
};

const FREE_PURCHASE: Answer<'FreePurchaseType'> = {
  abort_part_one: '搭配师按你的尺码挑选2件全新基础款，随衣箱一起寄出，不占衣位。',
  abort_part_one_image_url: scene({ productIds: BASICS, width: 670, height: 938, variant: 1 }),
  abort_part_two: '和衣箱里的衣服搭着试穿，喜欢就以会员价买下，不喜欢随raz一起寄回。',
  abort_part_two_image_url: scene({
    productIds: ['103', '113'],
    width: 670,
    height: 1005,
    variant: 4,
  }),
  clothing_slot_count: BASICS.length,
  accessory_slot_count: 0,
  play_description_text: [
    '单品均为全新，试穿时请保留吊牌',
    '请在签收后48小时内决定去留',
    '寄回不收运费，逾期未还将按会员价结算',
  ].join('\n'),
};

/**
 * turnIntoTote writes these fields onto the new tote, where answerInvitation later finds
 * can_free_purchase. With the seed 'none' they are null, false and null.
 */
export function sequelOf(world: World): Answer<'Tote'> {
  const sequel = orderSequel.of(world);
  const isInvited = sequel === 'freePurchase' || sequel === 'both';
  return {
    tote_swap_questionnaire: sequel === 'questionnaire' || sequel === 'both' ? QUESTIONNAIRE : null,
    can_free_purchase: isInvited,
    free_purchase_type: isInvited ? FREE_PURCHASE : null,
  };
}

export function answerInvitation(
  customer: Customer,
  { input }: { input: { tote_id?: string; accept?: boolean } },
  world: World,
) {
  const tote = findTote(world, customer, input.tote_id);
  // The hours are turned into minutes: 4 minutes after locking the invitation is open, at exactly
  // 5 it has ended. An unknown tote and one whose invitation was already answered are refused in
  // the same way.
  if (!tote?.can_free_purchase || hoursSince(tote.locked_at) * 60 >= OPEN_FOR_MINUTES) {
    return { success: false, errors: ['邀请已失效'] };
  }
  // Cleared on a refusal as well as on acceptance, and before the pieces are added, so a second
  // answer fails and can't add them twice.
  tote.can_free_purchase = false;
  if (input.accept) addFreePurchase(tote, BASICS.map(inSampleSize));
  return { success: true, errors: [] };
}
