import { rootStores } from '@/stores';
import { DRESS_SIZES, TOP_SIZES_ABBR } from '@/stores/style/clothingSizes';

/** The sizes that the lists of her personal closet are limited to. A subscriber's aren't limited. */
export const getPersonaSizes = (answerCount?: number) =>
  rootStores.currentCustomerStore.isSubscriber ? undefined : getOwnSizes(answerCount);

/** Those of her profile, or a visitor's first `answerCount` answers to the size questions. */
export function getOwnSizes(answerCount?: number): string[] {
  const { id, style } = rootStores.currentCustomerStore;
  if (id) {
    return [
      ...DRESS_SIZES.filter(({ type }) => type === style.dress_size),
      ...TOP_SIZES_ABBR.filter(({ type }) => type === style.top_size),
    ].map(({ name }) => name);
  }
  const answers = [rootStores.userPersonaStore.portraitAnswers?.userSize].flat();
  return answers.slice(0, answerCount).flatMap((answer) => answer?.content ?? []);
}
