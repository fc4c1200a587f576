import maxBy from 'lodash/maxBy';
import uniqBy from 'lodash/uniqBy';
import { formatDate, toMoment } from '@/platform/clocks';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { dateIn, hoursAgo, hoursSince, timeIn } from '../../core/dates';
import { HttpError } from '../../core/HttpError';
import { ownAddress } from '../../core/ownAddress';
import { seedFlag, type World } from '../../core/World';
import { clothes } from '../catalogue/sampleProducts';
import { showcase } from '../catalogue/showcase';
import { addWish, removeWish } from '../closets/closet';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn, steeredCustomer } from '../customers/sessions';
import { DAY_QUESTION_ID, questionPages, type StylistAnswer } from './questionPages';
import { portrait } from './stylingPictures';
import { findKeepUnit, type KeepUnit, makeStylingRun } from './stylingRun';

// biome-ignore format: the states in their order
const stylingState = seedFlag('stylingService', [null, 'invite', 'opened', 'completed', 'viewed', 'paused']);
const stylingNeedsUpgrade = seedFlag('stylingNeedsUpgrade', [false, true]);
const stylingRunLength = seedFlag('stylingRun', ['usual', 'long']);

const homeBanner = (subtitle: string) =>
  showcase(clothes, { width: 686, height: 228, title: '专属搭配师', subtitle, variant: 4 });

const serviceType: Answer<'RecommendServiceType'> = {
  invite_v1_url: homeBanner('邀请你免费体验'),
  opened_v1_url: homeBanner('正在为你挑选'),
  completed_v1_url: homeBanner('你的搭配方案好了'),
  recommend_service_upgrade_url: ownAddress('/test_page'),
  recommender: '安然',
  recommender_image: portrait('adviser'),
};

const invitation = {
  recommend_title: '邀请你体验搭配师选衣',
  recommend_message:
    '亲爱的会员：\n\n谢谢你把衣橱交给我们。这一次，想请一位专业搭配师来替你挑。\n\n只要花两分钟回答几个小问题，她就会按你的身材、喜好和要去的场合选好衣服，并把每一件的穿法拍给你看。名额不多，这一份是特意留给你的。',
  invite_message:
    '你好，我是搭配顾问安然，很高兴认识你！\n\n在搭配师动手之前，我想先了解一下你的穿衣喜好。\n\n一共五步，没有标准答案，凭第一感觉选就好。',
};

const newRun = (world: World, customer: Customer, answers: StylistAnswer[]) =>
  makeStylingRun(customer, answers, stylingRunLength.of(world) === 'long');

/** The stylist has until that evening, and 24 hours at least, as the app tells. */
const dueBy = (day?: string | null) => maxBy([`${day} 18:00`, timeIn(1)], toMoment);

const stylingOf = customerRecords((customer, world) => {
  const seeded = stylingState.of(world);
  const hasRun = seeded === 'completed' || seeded === 'viewed';
  return {
    state: hasRun ? 'completed' : seeded,
    openedAt: hoursAgo(3),
    dueAt: dueBy(dateIn(2)),
    answers: [] as StylistAnswer[],
    run: hasRun ? { ...newRun(world, customer, []), first_viewed: seeded === 'completed' } : null,
  };
});

function finish(customer: Customer, world: World) {
  const styling = stylingOf(customer);
  const run = newRun(world, customer, styling.answers);
  Object.assign(styling, { state: 'completed', run });
}

export const stylingRunOf = (customer: Customer | null) => customer && stylingOf(customer).run;

function describeService(customer: Customer, world: World): Answer<'RecommendService'> | null {
  const styling = stylingOf(customer);
  if (styling.state === 'opened' && hoursSince(styling.dueAt) > 0) finish(customer, world);
  const { state, openedAt, dueAt, run } = styling;
  if (!state) return null;
  return {
    state,
    recommend_service_type: {
      ...serviceType,
      remind_recommend_service_app_version: stylingNeedsUpgrade.of(world) ? '6.100.0' : '6.0.0',
    },
    invite_info: { ...invitation, invite_at: timeIn(0) },
    opened_info: {
      opened_at: openedAt,
      opened_message: '收到啦，你的喜好我已经转告给搭配师。\n\n她挑好之后，首页会第一时间告诉你。',
      to_schedule_lock_time_str: formatDate(dueAt, 'M月D日 HH:mm'),
    },
    mvp_question_pages: questionPages,
    recommend_styling_service: run,
  };
}

interface AnswersInput {
  input: { answers?: StylistAnswer[] };
}

interface RunInput {
  input: { recommend_styling_service_id?: string; visual_keep_unit_id?: string };
}

function runWithId(customer: Customer, id: unknown) {
  const run = stylingRunOf(customer);
  return run?.id === id ? run : null;
}

const changeFavorites = (
  change: (customer: Customer, held: KeepUnit[], unit: KeepUnit) => KeepUnit[],
) =>
  forSignedIn((customer, { input }: RunInput) => {
    const run = runWithId(customer, input.recommend_styling_service_id);
    const unit = run && findKeepUnit(run, input.visual_keep_unit_id);
    if (!run || !unit) return { success: false };
    const units = change(customer, run.recommend_styling_favorite.visual_keep_units, unit);
    run.recommend_styling_favorite = { count: units.length, visual_keep_units: units };
    return { success: true, recommend_styling_favorite: run.recommend_styling_favorite };
  });

export const stylingService: Area = {
  flags: [stylingState, stylingNeedsUpgrade, stylingRunLength],

  actions: {
    finishStyling(world) {
      const customer = steeredCustomer(world);
      if (stylingOf(customer).state !== 'opened')
        throw new HttpError(400, 'No stylist is at work.');
      finish(customer, world);
    },
  },

  resolvers: {
    Query: {
      recommend_styling_favorite: forSignedIn(
        (customer, { recommend_service_id }: { recommend_service_id?: string }) =>
          runWithId(customer, recommend_service_id)?.recommend_styling_favorite,
      ),
    },
    Customer: {
      recommend_service: (customer: Customer, _args, { world }) => describeService(customer, world),
    },
    Mutation: {
      AcceptRecommendService: () => ({ errors: [] }),
      CreateMvpResults: forSignedIn((customer, { input }: AnswersInput) => {
        const styling = stylingOf(customer);
        if (styling.state !== 'invite') return { errors: ['问卷已提交'] };
        const answers = input.answers ?? [];
        const day = answers.find(({ mvp_question_id: id }) => id === DAY_QUESTION_ID);
        const dueAt = dueBy(day?.content);
        Object.assign(styling, { state: 'opened', openedAt: hoursAgo(0), dueAt, answers });
        return { errors: [] };
      }),
      MarkRecommendStylingServiceViewed: forSignedIn((customer, { input }: RunInput) => {
        const run = runWithId(customer, input.recommend_styling_service_id);
        if (run) run.first_viewed = false;
        return { success: !!run };
      }),
      AddToRecommendStylingFavorite: changeFavorites((customer, held, unit) => {
        addWish(customer, unit.product);
        return uniqBy([unit, ...held], 'id');
      }),
      RemoveFromRecommendStylingFavorite: changeFavorites((customer, held, unit) => {
        removeWish(customer, unit.product);
        return held.filter(({ product }) => product !== unit.product);
      }),
    },
  },
};
