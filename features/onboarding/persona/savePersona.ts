import uniq from 'lodash/uniq';
import { SERVICE_TYPES } from '@/api';
import { Mutate } from '@/api/gateway';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { portraitChanged } from '@/common/events/facts';
import { updateCopyWritingData } from '@/common/loaders/updateCopyWritingData';
import { describeVisitor } from '@/common/signIn/signInRequest';
import { rootStores } from '@/stores';
import { contentsOf, type PersonaRecord } from './personaRecord';

function toProfileProperties(record: PersonaRecord) {
  const { userSize, userAge, userFavoriteStyle, dressCodeForWork, marriage } = record;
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

function reportSingleAnswers({ dailyMoments = [], occasion = [] }: PersonaRecord) {
  for (const { sensor_event_key: name, content } of dailyMoments) {
    if (name) AnalyticsTracker.profileSet({ [name]: content });
  }
  for (const { key, content } of occasion) {
    AnalyticsTracker.profileSet({ [`occasion_${key}`]: content });
  }
}

function showHerSizesOnly({ userSize }: PersonaRecord) {
  const { productsClothingStore } = rootStores;
  productsClothingStore.cleanFilters();
  for (const size of uniq(contentsOf(userSize?.slice(0, 2)))) {
    productsClothingStore.updateFilters('IN_STOCK_IN_SIZES', size, true);
  }
}

/** A failure shows nothing: the record stays on the device, and goes with her next sign-in. */
export function savePersona(record: PersonaRecord) {
  const { currentCustomerStore, userPersonaStore } = rootStores;
  userPersonaStore.updatePortraitAnswers(record);
  reportSingleAnswers(record);

  const { portrait_result: answers, ...installation } = describeVisitor();
  Mutate(
    SERVICE_TYPES.userPersona.MUTATION_CREATE_PORTRAINT_RESULTS,
    { input: { answers, ...installation, version_tag: 'v3' } },
    ({ data: { CreatePortraitResults: result } }) => {
      // An answer without her portrait is a refusal, and must not empty the stored one.
      const customer = currentCustomerStore.id ? result?.customer : { portrait: result?.portrait };
      if (!result || !customer?.portrait) return;
      userPersonaStore.updatePortrait(customer.portrait);
      if ('style' in customer) {
        userPersonaStore.updateCustomerPortraitStyles(customer.customer_portrait_styles);
        currentCustomerStore.updateStyle(customer.style);
      }

      portraitChanged();
      updateCopyWritingData();
      showHerSizesOnly(record);
      AnalyticsTracker.profileSet({
        ...toProfileProperties(record),
        portrait_id: customer.portrait.id,
        virtual_products_experiment: result.portrait?.experiments?.virtual?.group ?? null,
      });
      AnalyticsTracker.onEvents(
        result.analysis_events?.flatMap(({ key }) => (key ? { id: key, flush: true } : [])),
      );
    },
  );
}
