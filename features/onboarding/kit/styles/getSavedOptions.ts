import { rootStores } from '@/stores';

/** Her favourite styles among these options. A visitor's are kept on the device. */
export function getSavedOptions<Option extends { id: string | null }>(options: readonly Option[]) {
  const { currentCustomerStore, userPersonaStore } = rootStores;
  const saved = currentCustomerStore.id
    ? userPersonaStore.customerPortraitStyles
    : [userPersonaStore.portraitAnswers?.userFavoriteStyle].flat();

  return saved.flatMap((style) =>
    options.filter(({ id }) => id === String(style?.portrait_option_id)),
  );
}
