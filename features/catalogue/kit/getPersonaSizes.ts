import { rootStores } from '@/stores';
import { DRESS_SIZES, TOP_SIZES_ABBR } from '@/stores/style/clothingSizes';

/**
 * The sizes that the lists of her personal closet are limited to: those of her profile, or a
 * visitor's first `answerCount` answers to the size questions. A subscriber's aren't limited.
 */
export function getPersonaSizes(answerCount?: number): string[] | undefined {
  const { id, isSubscriber, style } = rootStores.currentCustomerStore;
  if (isSubscriber) return undefined;

  if (id) {
    return [
      ...DRESS_SIZES.filter(({ type }) => type === style.dress_size),
      ...TOP_SIZES_ABBR.filter(({ type }) => type === style.top_size),
    ].map(({ name }) => name);
  }
  const answers = [rootStores.userPersonaStore.portraitAnswers?.userSize].flat();
  return answers.slice(0, answerCount).flatMap((answer) => answer?.content ?? []);
}
