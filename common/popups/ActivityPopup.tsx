/*
 * Shows one popup as a promo code card or a picture and ties its buttons to closing. Both go
 * through `closeModal`, which is handed what belongs to the button: `onClose`, or `onClick`
 * followed by the kind's own action. The bookkeeping hangs on unmounting instead, so it also
 * happens when the popup goes away without a tap.
 */
import { useEffect, useEffectEvent } from 'react';
import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { sendInPassing } from '../requests/inPassing';
import { PicturePopup } from '../ui/layers/PicturePopup';
import { useCloseModal } from '../ui/layers/useCloseModal';
import { type Activity, followActivity } from './Activity';
import { PromoCodeCard } from './PromoCodeCard';

export type ActivityPopupProps = Activity & {
  /** Runs on a tap, before the kind's own action. */
  onClick?: () => void;
  /** Runs on the close button only. */
  onClose?: () => void;
  /** Runs when the popup goes away, in whichever way. */
  willUnmount?: () => void;
};

/**
 * Gives nothing for AlertPromoCode, which is drawn as a card before this is asked.
 */
function getPicture({ activityName, extraData }: Activity) {
  switch (activityName) {
    case 'Popup':
    case 'FloatHover':
      return { source: { uri: extraData.image }, useRNImage: true };
    case 'VersionAlert':
      return { source: { uri: extraData.url } };
    case 'PromoCodeSuccess':
      return { source: require('@/assets/images/popup/popup_end.webp') };
    case 'TransferMember':
      return { source: require('@/assets/images/popup/out_of_service.webp') };
    case 'CustomerPhotosPopup':
      return { source: require('@/assets/images/popup/tote_popup.webp') };
  }
}

/**
 * The popup leaves the local store first, even when there is no customer to report it for. The id
 * is sent as a number: '12' goes out as 12.
 */
function markAsViewed(id: string) {
  const { currentCustomerStore, popupsStore } = rootStores;
  popupsStore.removePopup(id);
  if (!currentCustomerStore.id) return;
  // Should this fail, the popup merely returns with the next list.
  sendInPassing(SERVICE_TYPES.popups.MUTATION_MARKET_POPUP, {
    input: { popup_id: Number.parseInt(id, 10) },
  });
}

/** A promotion or a notice, for the modal layer. */
export function ActivityPopup(props: ActivityPopupProps) {
  const { activityName, extraData } = props;
  // Not every kind has a record, and not every record an id.
  const id = extraData && 'id' in extraData ? extraData.id : null;
  const closeModal = useCloseModal();

  // An effect event sees the latest props, though the effect below is set up only once.
  const onGone = useEffectEvent(() => {
    if (activityName === 'Popup' && id) markAsViewed(id);
    props.willUnmount?.();
  });
  useEffect(() => () => onGone(), []);

  const actions = {
    onClose: () => closeModal(props.onClose),
    onPress: () =>
      closeModal(() => {
        props.onClick?.();
        followActivity(props);
      }),
  };

  if (activityName === 'AlertPromoCode')
    return <PromoCodeCard promoCode={extraData} {...actions} />;
  const picture = getPicture(props);
  return picture ? <PicturePopup {...picture} label={`popup_${id ?? ''}`} {...actions} /> : null;
}
