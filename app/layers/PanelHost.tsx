import { OverlayPanel } from '@/common/ui/OverlayPanel';
import type { RootStores } from '@/stores';
import { withStores } from '@/stores/withStores';

/** Draws what `panelStore` holds. */
export const PanelHost = withStores('panelStore')(
  ({ panelStore }: Pick<RootStores, 'panelStore'>) => (
    <OverlayPanel
      ref={panelStore.setPanelTag}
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
  ),
);
