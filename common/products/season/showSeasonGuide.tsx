import { rootStores } from '@/stores';
import { SeasonGuide } from './SeasonGuide';

/** Shows the season guide once for each prompt of the server. */
export function showSeasonGuide(): void {
  const { currentCustomerStore, guideStore, modalStore } = rootStores;
  const { nickname, season_change_prompt } = currentCustomerStore;
  if (!season_change_prompt || guideStore.productSeasonGuide) return;
  // It can wait for her next visit, which an alert that it replaced could not.
  if (modalStore.modalVisible) return;

  const hideSeasonGuide = () => {
    modalStore.hide();
    guideStore.productSeasonGuide = true;
  };
  modalStore.show(
    <SeasonGuide
      nickname={nickname}
      seasonChangePrompt={season_change_prompt}
      hideSeasonGuide={hideSeasonGuide}
    />,
  );
}
