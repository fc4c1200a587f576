/*
 * Draws a switch that keeps no state of its own: it shows a flag of appStore and hands each toggle
 * to the store's method for that flag, so it moves when the store does.
 */
import { observer } from 'mobx-react';
import { ToggleSwitch } from '@/common/ui/buttons/ToggleSwitch';
import { rootStores } from '@/stores';

/** For a `SettingRow`: personal recommendations with `type` "push", else animated pictures. */
export const SettingSwitch = observer(({ type }: { type?: 'push' }) => {
  const { appStore } = rootStores;
  // Label, flag and handler all hang on this one test, so they have to stay paired.
  const isPush = type === 'push';
  return (
    <ToggleSwitch
      hidesLabel
      label={isPush ? '个性化推荐' : '动态展示商品'}
      isOn={isPush ? appStore.directionalPush : appStore.dynamicSwitch}
      onToggle={() =>
        isPush ? appStore.onToggleDirectionalPush() : appStore.onToggleDynamicSwitch()
      }
    />
  );
});
