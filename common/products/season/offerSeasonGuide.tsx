import { rootStores } from '@/stores';
import { whenWelcome } from '../../unasked/whenWelcome';
import { SeasonGuide } from './SeasonGuide';

/** Shows the season guide once for each prompt of the server. Returns what calls it off. */
export function offerSeasonGuide(place: 'Clothing' | 'ProductsOccasion') {
  const { currentCustomerStore, guideStore, modalStore } = rootStores;

  const hideSeasonGuide = () => {
    modalStore.hide();
    guideStore.productSeasonGuide = true;
  };
  return whenWelcome({
    kind: 'guide',
    place,
    choose: () => !guideStore.productSeasonGuide && currentCustomerStore.season_change_prompt,
    open: (seasonChangePrompt) =>
      modalStore.show(
        <SeasonGuide
          nickname={currentCustomerStore.nickname}
          seasonChangePrompt={seasonChangePrompt}
          hideSeasonGuide={hideSeasonGuide}
        />,
      ),
  });
}
