import { lazy, Suspense } from 'react';
import type { RootStores } from '@/stores';
import { withStores } from '@/stores/withStores';

const PickerSheet = lazy(async () => ({
  default: (await import('@/common/picker/PickerSheet')).PickerSheet,
}));

/** Draws the wheel picker that `panelStore` holds. Its code loads when the first one opens. */
export const PickerHost = withStores('panelStore')(
  ({ panelStore }: Pick<RootStores, 'panelStore'>) =>
    panelStore.picker && (
      <Suspense>
        <PickerSheet
          {...panelStore.picker}
          visible={panelStore.pickerVisible}
          onConfirm={panelStore.confirmPicker}
          onCancel={panelStore.cancelPicker}
        />
      </Suspense>
    ),
);
