import { DAQ_ORIGIN } from '../../api/clients';
import { rootStores } from '../../stores';

/** Closes the record of every item that is on screen. */
export function finishAllOfViewableItems() {
  if (rootStores.currentCustomerStore.enableAutoTrack) {
    rootStores.daqStore.finishAllOfViewableItems();
  }
}

/** Posts the closed records. They leave the store first, so none is ever posted twice. */
export function postRecord() {
  const { currentCustomerStore, daqStore } = rootStores;
  const data = [...daqStore.viewableItemsRecord];
  if (!currentCustomerStore.enableAutoTrack || data.length === 0) return;

  daqStore.deleteRecordByEndTime();
  daqStore.submitViewabilityContent(DAQ_ORIGIN, { data });
}
