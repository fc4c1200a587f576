/*
 * Handles what a member says of her totes: ratings of a whole tote or of single garments, perfect
 * picks and complaints. Each mutation goes through `forTote`, which finds the tote named by the
 * input, and the rating and complaint handlers then write into that tote; rewards go to the
 * customer as credit. The question sets sent with a tote product come from the same tables that
 * later turn her answers into text.
 */
import sortBy from 'lodash/sortBy';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { seedFlag, type World } from '../../core/World';
import { finishBenefit } from '../account/benefits';
import { addPerfectScores } from '../closets/perfectScores';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { addCredit } from '../payments/credit';
import type { Tote, ToteItem } from '../totes/Tote';
import { findTote, findToteItem } from '../totes/totesOf';
import { complaintSets, labelsOf, QUESTIONS, ratingSets, toOptions } from './questionSets';
import { toteToRate } from './ratingSeeds';
import { complainOf, type GarmentComplaint, type GarmentRating, rateGarment } from './verdicts';

/** The first rating of a whole tote earns a reward. */
const toteRatingReward = seedFlag('toteRatingReward', [false, true]);
/** After a complaint she is asked whether the free selection would have helped. */
const freeServiceQuestion = seedFlag('freeServiceQuestion', [false, true]);

const TOTE_REWARD = 2;

/** A mutation about one of her totes. */
const forTote = <Input, Result>(
  change: (tote: Tote, input: Input, customer: Customer, world: World) => Result,
) =>
  forSignedIn((customer, { input }: { input: Input & { tote_id?: string } }, world) => {
    // Handlers can count on an existing tote, since a missing one throws here, before anything is
    // changed.
    const tote = findTote(world, customer, input.tote_id);
    if (!tote) throw new Error('没有找到这个衣箱');
    return change(tote, input, customer, world);
  });

/**
 * Ids may arrive as text or numbers; a missing one becomes NaN, which equals nothing, so no item
 * is found.
 */
const itemOf = (tote: Tote, id: unknown) =>
  tote.tote_products.find((item) => item.id === Number(id));

function rateTote(tote: Tote, input: Answer<'ToteRating'>, customer: Customer, world: World) {
  // Must be worked out before `tote_rating` is set, or no rating would ever count as the first. A
  // later rating replaces the earlier one without a second credit.
  const offer_incentive = toteRatingReward.of(world) && !tote.tote_rating;
  tote.tote_rating = { ...input, id: String(tote.id), max_rating: 5 };
  if (offer_incentive) addCredit(customer, TOTE_REWARD, '评价奖励');
  const texts = { main_text: '感谢你的评价', secondary_text: '奖励金已到账' };
  return { rating_incentive: { offer_incentive, incentive_amount: TOTE_REWARD, ...texts } };
}

function rateGarments(
  tote: Tote,
  { ratings = [] }: { ratings?: GarmentRating[] },
  customer: Customer,
) {
  for (const rating of ratings) {
    const item = itemOf(tote, rating.tote_product_id);
    // Rating an item sets `item.rating`, so a garment listed twice in one call is refused the
    // second time. The loop ends at the first refusal, and ratings handled before it stay in
    // place.
    if (!item || item.rating)
      return { errors: [item ? '这件单品已经评价过了' : '没有找到这件单品'] };
    rateGarment(item, rating);
  }
  const isComplete = tote.tote_products.every(
    (item) => item.rating || item.charge_scope === 'free_purchase',
  );
  if (isComplete && tote.display_rate_incentive_guide) {
    // Clearing the guide keeps the reward from being paid twice, as the condition above needs it
    // set. The amount comes from the tote's own incentive, or is 0 when none is given.
    tote.display_rate_incentive_guide = false;
    tote.rating_incentive = { ...tote.rating_incentive, has_incentived: true };
    addCredit(customer, tote.rating_incentive.has_incentived_amount ?? 0, '评价奖励');
    finishBenefit(customer, 'ToteRating');
  }
  return { errors: [], rating_incentive: tote.rating_incentive };
}

function pickPerfect(
  tote: Tote,
  { tote_product_ids = [] }: { tote_product_ids?: string[] },
  customer: Customer,
) {
  // Unknown ids drop out through the empty list. The picks replace former ones, and an empty
  // result marks the step as skipped.
  const items = tote_product_ids.flatMap((id) => itemOf(tote, id) ?? []);
  tote.perfect_closets = items.map(({ id, product }) => ({ id: String(id), product }));
  tote.skip_perfect_closet = items.length === 0;
  addPerfectScores(
    customer,
    items.map(({ product }) => product),
  );
  return { perfect_closets: tote.perfect_closets };
}

interface ComplaintInput {
  feedbacks?: GarmentComplaint[];
  other_product_feedback?: string;
}

function complain(tote: Tote, input: ComplaintInput, _customer: Customer, world: World) {
  // Checked first, so that a booked tote keeps its record unchanged.
  if (tote.booking) throw new Error('已预约归还，请联系客服反馈');
  for (const feedback of input.feedbacks ?? []) {
    const item = itemOf(tote, feedback.tote_product_id);
    if (item) complainOf(item, feedback);
  }
  tote.other_product_feedback = input.other_product_feedback;
  return { show_free_service_question: freeServiceQuestion.of(world) };
}

/** Her verdicts stand in the tote's own record. */
export const ratings: Area = {
  flags: [toteToRate, toteRatingReward, freeServiceQuestion],

  resolvers: {
    Query: {
      tote_product: forSignedIn(
        (customer, { id }: { id: string }, world) => findToteItem(world, customer, id)?.item,
      ),
      feedback_result: (): Answer<'FeedbackResult'> => ({
        main_text: '很抱歉给你带来了不好的体验',
        quality_issue_text: '质检员会在收到衣箱后核查，并在3个工作日内答复你',
      }),
    },
    Tote: {
      // With `ids` the items come sorted by id, not in the order asked for; without them the
      // tote's own array is returned as it stands.
      tote_products: ({ tote_products: all }: Tote, { ids }: { ids?: number[] }) =>
        ids ? sortBy(all, 'id').filter(({ id }) => ids.includes(id)) : all,
      // Stays on after the reward, when the guide has been switched off but `has_incentived` is
      // set.
      display_rating_progress_bar: (tote: Tote) =>
        !!(tote.display_rate_incentive_guide || tote.rating_incentive?.has_incentived),
    },
    ToteProduct: {
      rating_question_sets: ({ product }: ToteItem) => ratingSets(product.type === 'Clothing'),
      service_question_sets: () => complaintSets,
      rating_loose_reason_display: () => ({
        allow_display: true,
        question: QUESTIONS.loose_reason[0],
        answers: toOptions(labelsOf('loose_reason')),
      }),
    },
    Mutation: {
      RateTote: forTote(rateTote),
      RateProductsV2: forTote(rateGarments),
      AddPerfectClosets: forTote(pickPerfect),
      CreateServiceFeedback: forTote(complain),
      SubmitToteSwapQuestionnaire: forTote(() => ({ success: true })),
    },
  },
};
