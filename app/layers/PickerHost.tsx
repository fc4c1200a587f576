import { observer } from 'mobx-react';
import { lazy, Suspense } from 'react';
import { rootStores } from '@/stores';

const PickerSheet = lazy(async () => ({
  default: (await import('@/common/picker/PickerSheet')).PickerSheet,
}));

/** Draws the wheel picker that `panelStore` holds. Its code loads when the first one opens. */
export const PickerHost = observer(() => {
  const { panelStore } = rootStores;
  if (!panelStore.picker) return null;
  const { config, opening } = panelStore.picker;
  return (
    <Suspense>
      <PickerSheet
        key={opening}
        config={config}
        visible={panelStore.pickerVisible}
        onConfirm={panelStore.confirmPicker}
        onCancel={panelStore.cancelPicker}
      />
    </Suspense>
  );
});
