import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { SERVICE_TYPES } from '@/api';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { askAddress } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { chinaNow } from '@/platform/clocks';
import { rootStores } from '@/stores';
import type { PickerValue } from '@/stores/app/PickerConfig';
import {
  getBookingDate,
  getBookingInformation,
  getCityDeadLine,
  getReturnTime,
} from './pickupWindows';
import type { Pickup } from './usePickup';

/** Returns the function that opens the wheels with the windows of the pickup's address. */
export function useBookingPicker({ address, time, setTime }: Pickup) {
  // Until the table is here the usual cut-off holds everywhere.
  const cutOffs = useRef<unknown>(null);
  const loadCutOffs = useLoad(async () => {
    cutOffs.current = await askAddress(SERVICE_TYPES.citytime.FETCH_CITYTIME);
  });
  useEffect(() => void loadCutOffs(), [loadCutOffs]);

  useFocusEffect(useCallback(() => () => rootStores.panelStore.hidePicker(), []));

  return () => {
    const now = chinaNow();

    function onConfirm(values: PickerValue[]) {
      const [day, start, end] = values.map(String);
      if (!day || !start || !end) return;
      if (!time) AnalyticsTracker.onEvent({ id: 'fill_in_returnTote_booking' });
      const pick = [day, start, end] as const;
      setTime({ requested: getReturnTime(pick, now), shown: getBookingInformation(pick, now) });
    }

    rootStores.panelStore.showPickerWithConfig({
      data: getBookingDate(getCityDeadLine(address, cutOffs.current), now),
      uiConfig: { pickerTitleText: '期望上门时间段', wheelFlex: [2, 1, 1] },
      actions: { onConfirm },
    });
  };
}
