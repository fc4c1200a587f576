/*
 * Hands the state of `panelStore` to a single `OverlayPanel`, which stays mounted while no panel
 * is open and is told by `visible` when to show. The ref gives the store a hold on that same
 * panel.
 */
import { observer } from 'mobx-react';
import { layers } from '@/common/theme';
import { OverlayPanel } from '@/common/ui/layers/OverlayPanel';
import { rootStores } from '@/stores';

/** Draws what `panelStore` holds. */
export const PanelHost = observer(() => {
  const { panelStore } = rootStores;
  return (
    <OverlayPanel
      ref={panelStore.setPanelTag}
      level={layers.panel}
      visible={panelStore.panelVisible}
      style={panelStore.style}
      contentStyle={panelStore.contentStyle}
      backgroundDisabled={panelStore.backgroundDisabled}
      animationType={panelStore.animationType}
      componentType={panelStore.componentType}
      onClose={panelStore.onClose}
    >
      {panelStore.children}
    </OverlayPanel>
  );
});
