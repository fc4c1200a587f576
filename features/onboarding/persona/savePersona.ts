/*
 * Takes the finished persona answers, keeps them in the store and goes on sending them until the
 * service returns a result. savePersona writes the record to userPersonaStore, reports it and sets
 * the size filters, then calls sendUnsavedAnswers, which reads the record back from the store.
 * Once a result comes, the pending record is cleared and storePersona puts the returned portrait
 * into the stores, announces the change and reports the profile.
 */
import type { ResultOf } from 'gql.tada';
import uniq from 'lodash/uniq';
import { SERVICE_TYPES } from '@/api';
import type { MUTATION_CREATE_PORTRAINT_RESULTS } from '@/api/groups/userPersona';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { portraitChanged } from '@/common/events/facts';
import { mutate } from '@/common/requests/mutate';
import { Poll } from '@/common/requests/Poll';
import { describeVisitor } from '@/common/signIn/signInRequest';
import { rootStores } from '@/stores';
import { toResults } from '@/stores/customer/UserPersonaStore';
import { contentsOf, type PersonaRecord } from './personaRecord';

function toProfileProperties(record: PersonaRecord) {
  const { userSize, userAge, userFavoriteStyle, dressCodeForWork, marriage } = record;
  // This counts only if marriage was answered, because a missing answer would also come out here
  // as unmarried.
  const marital = marriage?.content === '已婚' ? 'married' : 'unmarried';
  return {
    portrait_top_size: userSize?.[0]?.content ?? null,
    portrait_dress_size: userSize?.[1]?.content ?? null,
    portrait_age_range: userAge?.content ?? null,
    user_favorite_style: contentsOf(userFavoriteStyle).join() || null,
    dress_code_for_work: dressCodeForWork?.content ?? null,
    marriage: marriage ? marital : '',
    app_medium: contentsOf(record.appMedium).join(),
    app_source: contentsOf(record.source).join(),
  };
}

/**
 * A moment without a sensor_event_key is skipped. An occasion with the key work is reported as
 * occasion_work.
 */
function reportSingleAnswers({ dailyMoments = [], occasion = [] }: PersonaRecord) {
  for (const { sensor_event_key: name, content } of dailyMoments) {
    if (name) AnalyticsTracker.profileSet({ [name]: content });
  }
  for (const { key, content } of occasion) {
    AnalyticsTracker.profileSet({ [`occasion_${key}`]: content });
  }
}

/**
 * The earlier filters go first, so that only her top and dress sizes, the first two entries, are
 * set. With M for both, uniq leaves a single update.
 */
function showHerSizesOnly({ userSize }: PersonaRecord) {
  const { productsClothingStore } = rootStores;
  productsClothingStore.cleanFilters();
  for (const size of uniq(contentsOf(userSize?.slice(0, 2)))) {
    productsClothingStore.updateFilters('IN_STOCK_IN_SIZES', size, true);
  }
}

type Answer = ResultOf<typeof MUTATION_CREATE_PORTRAINT_RESULTS>;

/**
 * For a signed-in customer the portrait is read from the returned customer. A visitor's portrait
 * is wrapped in the same shape, but without a style, so the style updates below are skipped.
 */
function storePersona(record: PersonaRecord, { CreatePortraitResults: result }: Answer) {
  const { currentCustomerStore, userPersonaStore } = rootStores;
  // An answer without her portrait is a refusal, and must not empty the stored one.
  const customer = currentCustomerStore.id ? result?.customer : { portrait: result?.portrait };
  if (!result || !customer?.portrait) return;
  userPersonaStore.updatePortrait(customer.portrait);
  if ('style' in customer) {
    userPersonaStore.updateCustomerPortraitStyles(customer.customer_portrait_styles);
    currentCustomerStore.updateStyle(customer.style);
  }

  portraitChanged();
  AnalyticsTracker.profileSet({
    ...toProfileProperties(record),
    portrait_id: customer.portrait.id,
    virtual_products_experiment: result.portrait?.experiments?.virtual?.group ?? null,
  });
  // An event without a key adds nothing to the list.
  AnalyticsTracker.onEvents(
    result.analysis_events?.flatMap(({ key }) => (key ? { id: key, flush: true } : [])),
  );
}

const poll = new Poll();

/** Goes on until the service has taken her answers. The start calls it for those of the last run. */
export function sendUnsavedAnswers() {
  const { userPersonaStore } = rootStores;
  const { unsavedAnswers } = userPersonaStore;
  if (!unsavedAnswers) return;
  // The portrait_result is left out of the input, which carries the new answers instead.
  const { portrait_result: _stored, ...installation } = describeVisitor();
  const answers = toResults(unsavedAnswers);

  poll.start({
    ask: () =>
      mutate(SERVICE_TYPES.userPersona.MUTATION_CREATE_PORTRAINT_RESULTS, {
        input: { answers, ...installation, version_tag: 'v3' },
      }),
    onAnswer(data) {
      if (!data.CreatePortraitResults) return 'again';
      // A result ends the sending even if it has no portrait, in which case storePersona changes
      // nothing. The record was captured before the poll began, so it is still at hand after the
      // field is cleared.
      userPersonaStore.unsavedAnswers = null;
      storePersona(unsavedAnswers as PersonaRecord, data);
      return 'done';
    },
  });
}

/** She is told at once that all is ready, so her answers are kept until the service has them. */
export function savePersona(record: PersonaRecord) {
  const { userPersonaStore } = rootStores;
  userPersonaStore.updatePortraitAnswers(record);
  // This has to be set before sendUnsavedAnswers, which returns at once when the field is empty.
  userPersonaStore.unsavedAnswers = record;
  reportSingleAnswers(record);
  showHerSizesOnly(record);
  sendUnsavedAnswers();
}
