import { CommonActions } from '@react-navigation/native';
import { rootStores } from '@/stores';
import type { AppNavigation } from '../navigation/AppNavigation';

function closeLayers() {
  const { currentCustomerStore, modalStore, panelStore } = rootStores;
  currentCustomerStore.setVerificationCodeModalVisible(false);
  // What she can't close herself ends by itself.
  if (modalStore.isAllowCancel) modalStore.hide();
  if (panelStore.panelVisible) panelStore.hide();
  panelStore.hidePicker();
}

/**
 * The navigation for a push or a link that comes from outside the app, at any moment: nothing may
 * cover what it opens, and a screen that is open already is made anew.
 */
export function fromOutside(navigation: AppNavigation): AppNavigation {
  closeLayers();
  const open = (name: string, params?: object) =>
    // Without a source, as no screen has asked for it: it is no double tap.
    navigation.dispatch({
      ...CommonActions.navigate(name, params, { pop: false }),
      source: undefined,
    });
  return { ...navigation, navigate: open, push: open } as AppNavigation;
}
