/*
 * Sends the chosen styles to the server and brings the stores into line with the answer. For a
 * customer the stores take the portrait and styles that come back; for a visitor her own choice is
 * kept through `keepOnDevice`. The caller's `onAnswer` and the analytics profile follow after
 * that, and are skipped when a customer's record is absent from the answer.
 */
import { SERVICE_TYPES } from '@/api';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { Sender, Sending } from '@/common/requests/Sender';
import { rootStores } from '@/stores';
import type { PortraitOption, PortraitQuestion } from './toggleOption';

type Question = Pick<PortraitQuestion, 'id'>;
type Option = Pick<PortraitOption, 'id' | 'content'>;

function keepOnDevice(question: Question, options: readonly Option[]) {
  const { userPersonaStore: store } = rootStores;
  store.updateCustomerPortraitStyles(options.map(({ id }) => ({ portrait_option_id: Number(id) })));
  // The spread keeps her answers to other questions, such as her age, which would otherwise be
  // lost.
  store.updatePortraitAnswers({
    ...store.portraitAnswers,
    userFavoriteStyle: options.map(({ id, content }) => ({
      portrait_question_id: question.id ?? '',
      portrait_option_id: Number(id),
      content,
    })),
  });
}

/**
 * Saves her favourite styles alone. `onAnswer` runs once the store holds them. Tells whether
 * the request left.
 */
export function saveFavoriteStyles(
  sender: Sender,
  question: Question,
  options: readonly Option[],
  {
    onAnswer,
    ...sending
  }: Pick<Sending<{ isNewPortrait: boolean }>, 'onAnswer' | 'onFailure' | 'everyTap'> = {},
): boolean {
  const { appStore, currentCustomerStore, userPersonaStore: store } = rootStores;
  const answers = options.map(({ id }) => ({
    portrait_question_id: Number(question.id),
    portrait_option_id: Number(id),
  }));

  return sender.mutate(
    SERVICE_TYPES.userPersona.MUTATION_CREATE_PORTRAINT_RESULTS,
    { input: { answers } },
    {
      ...sending,
      onAnswer({ CreatePortraitResults: result }) {
        // Has to be read before `updatePortrait` below, or there would be nothing to compare with.
        const before = store.portrait;
        if (!currentCustomerStore.id) keepOnDevice(question, options);
        else if (result?.customer) {
          store.updatePortrait(result.customer.portrait);
          store.updateCustomerPortraitStyles(result.customer.customer_portrait_styles);
        } else return appStore.showToastWithOpacity('保存失败');

        const now = store.portrait;
        // From portrait 3 to 4 is new, and from 3 to 3 is not. With no portrait before, it counts
        // as new whatever came back.
        onAnswer?.({ isNewPortrait: !before || (!!now && now.id !== before.id) });
        AnalyticsTracker.profileSet({
          user_favorite_style: options.map(({ content }) => content).join(),
        });
      },
    },
  );
}
