/*
 * Serves one form for adding an address and for editing a stored one. Fields change a local draft,
 * and the customer's store is touched only on confirming or deleting. Adding, saving and deleting
 * all go through `finishing`, which lets a single one through, closes the screen and then makes
 * the change.
 */
import { useFocusEffect } from '@react-navigation/native';
import isEqual from 'lodash/isEqual';
import { useCallback, useRef, useState } from 'react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { findRegion, getRegionWheels } from '@/common/regions/regions';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { useLeaveQuestion } from '@/common/ui/layers/useLeaveQuestion';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import type { AddressDraft } from '../kit/addresses/addressForm';
import { AddShippingAddress, EditShippingAddress } from '../kit/addresses/ShippingAddressForms';
import { hasMoved, hasOtherDetails, toDraft, toEntry } from './addressEntries';

export default function EditAndAddShippingAddress({
  navigation,
  route,
}: ScreenProps<'EditAndAddShippingAddress'>) {
  const { citiesStore, currentCustomerStore: customer, modalStore, panelStore } = rootStores;
  const { edit, mark, ...caller } = route.params ?? {};
  // Looked up once, so a deletion does not turn the form into the empty screen while it closes.
  const [stored] = useState(() =>
    edit ? customer.localShippingAddresses.find((entry) => entry.mark === mark) : undefined,
  );
  // The draft is compared with this one by value, so a change that is typed and then undone raises
  // no question on leaving.
  const [atOpening] = useState(() => toDraft(stored));
  const [draft, setDraft] = useState(atOpening);
  // A ref, because the leave question and a second tap must see the new value at once, without
  // waiting for a render.
  const isDone = useRef(false);
  useLeaveQuestion(
    () => !isDone.current && !isEqual(draft, atOpening),
    (leave) => (
      <CustomAlertView
        message="离开后已填写的地址不会被保留，确定要离开吗？"
        cancel={{ title: '离开', type: 'normal', onClick: leave }}
        other={[{ title: '留下', type: 'highLight' }]}
      />
    ),
  );

  // The picker belongs to a shared store and not to this screen, so it is hidden when the screen
  // loses focus.
  useFocusEffect(useCallback(() => () => panelStore.hidePicker(), [panelStore]));

  const onChange = (changes: Partial<AddressDraft>) =>
    setDraft((before) => ({ ...before, ...changes }));

  function showPicker() {
    keyboard.dismiss();
    panelStore.showPickerWithConfig({
      data: getRegionWheels(atOpening.region),
      defaultValue:
        draft.region.length > 0 ? draft.region : findRegion(citiesStore.currentCityname),
      uiConfig: { pickerTitleText: '选择地区' },
      actions: { onConfirm: (names) => onChange({ region: names.map(String) }) },
    });
  }

  /** The screen still takes taps while it closes, and a second one would add or delete again. */
  const finishing = (change: () => void) => () => {
    if (isDone.current) return;
    // Set before `goBack`, or the leave question would hold up a finished form whose draft has
    // changed.
    isDone.current = true;
    navigation.goBack();
    change();
  };

  const add = finishing(() => {
    customer.putShippingAddress(toEntry(draft));
    caller.onConfirmAdd?.();
  });

  const form = { draft, onChange, showPicker };
  if (!edit) return <AddShippingAddress {...form} confirmButton={add} />;
  // No entry has this mark. The code below can rely on `stored`.
  if (!stored) return <TitledScreen hasBottomLine={false} />;

  // The first two callbacks run while the store still holds the old entry, the last one after it
  // holds the new. Moving the selected address from 深圳市 to 杭州市 calls `cityChange` and then
  // `updateCurrentAddress`; a new street alone calls just the second.
  const save = finishing(() => {
    const entry = toEntry(draft, stored);
    const isMove = hasMoved(stored, entry);
    if (isMove && stored.isSelected) caller.cityChange?.();
    if (isMove || hasOtherDetails(stored, entry)) caller.updateCurrentAddress?.();
    customer.putShippingAddress(entry);
    caller.onConfirmEdit?.();
  });

  const remove = finishing(() => mark && customer.deleteShippingAddress(mark));

  function askToDelete() {
    keyboard.dismiss();
    modalStore.show(
      <CustomAlertView
        message="确认删除地址吗？"
        cancel={{ title: '取消', type: 'normal' }}
        other={[{ title: '删除', type: 'highLight', onClick: remove }]}
      />,
    );
  }

  return <EditShippingAddress {...form} confirmButton={save} deleteAddress={askToDelete} />;
}
