/*
 * Sends one offer through two focuses while its request is still out, then ends that request with
 * an answer or a failure. Either end must turn the first two sections from awaited to shown, and a
 * third focus must send nothing more.
 */
import { Mutate } from '@/api/gateway';
import { rootStores } from '@/stores';
import { SectionPlaces } from '../feed/SectionPlaces';
import { HomeColumn, OFFER_ROW } from '../member/sectionOrders';
import { RecallOffer } from './RecallOffer';

jest.mock('@/api/gateway');

test.each(['answered', 'failed'])(
  'a lapsed member’s page waits until her first offer is %s',
  (end) => {
    rootStores.currentCustomerStore.isExpiredSubscriber = true;
    rootStores.bannerHomeStore.sectionHeights = { TopCard: 165, SpecialActivity: 114 };
    jest.mocked(Mutate).mockReset();
    const places = new SectionPlaces(OFFER_ROW);
    const placesNow = () =>
      HomeColumn.slice(0, 2).map((section) => places.placeOf(section, HomeColumn, 'saved'));
    const offer = new RecallOffer();

    // The card settles only after the first check, so the offer finds its row still open and asks
    // at once. From then on the offer alone holds the page.
    const settleCard = places.expect(OFFER_ROW);
    offer.check(places);
    settleCard();
    // At a second focus it's still on its way.
    offer.check(places);
    expect(placesNow()).toEqual(['awaited', 'awaited']);

    // The defaults let this line pass when nothing was sent; the next expectation then fails.
    const [[, , answer, fail] = []] = jest.mocked(Mutate).mock.calls;
    if (end === 'failed') fail?.('');
    else answer?.({ data: { RedeemRecallPackage: null } });
    expect(placesNow()).toEqual(['shown', 'shown']);

    // From now on it would change what she sees.
    offer.check(places);
    expect(Mutate).toHaveBeenCalledTimes(1);
    places.stop();
  },
);
