/*
 * Gathers what a test or a developer needs to steer the running app from outside its screens: the
 * stores, the navigation and ways to show single pieces. Alerts, animations and the activity popup
 * go through the modal store, the share panel through the panel store. Navigation goes through the
 * app-wide ref, so it needs no screen of its own.
 */
import { StackActions } from '@react-navigation/native';
import { Animated } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { navigationRef } from '@/common/navigation/navigationRef';
import { showFullscreenImage } from '@/common/photoViewer/showFullscreenImage';
import { ActivityPopup, type ActivityPopupProps } from '@/common/popups/ActivityPopup';
import { SharePanel, type SharePanelProps } from '@/common/share/SharePanel';
import { CustomAlertView, type CustomAlertViewProps } from '@/common/ui/layers/CustomAlertView';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import type { VectorAnimationProps } from '@/platform/views/VectorAnimation.types';
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';

/** Acts as the handle of whichever screen is in front. */
const navigation = {
  ...navigationRef,
  // The ref has no `push` or `replace`, which belong to stacks, so both are sent as stack actions.
  push: (name: string, params?: object) => navigationRef.dispatch(StackActions.push(name, params)),
  replace: (name: string, params?: object) =>
    navigationRef.dispatch(StackActions.replace(name, params)),
} as AppNavigation;

/**
 * The caller leaves `navigation` out, and it is put in last, so it would also win over one passed
 * by mistake.
 */
function showActivityPopup(props: Omit<ActivityPopupProps, 'navigation'>) {
  rootStores.modalStore.show(
    <ActivityPopup {...({ ...props, navigation } as ActivityPopupProps)} />,
  );
}

/** Lets a test or a developer read the app's state, and show a shared piece as no screen does. */
export const workbench = {
  stores: rootStores,
  forgetCustomer,
  // Leaves out the route at the bottom: of three routes it gives the upper two. Before the
  // navigation is ready there is no state, and the list is empty.
  stackedRoutes: () => navigationRef.getRootState()?.routes.slice(1) ?? [],
  pushRoute: navigation.push,
  goBack: () => navigationRef.goBack(),
  showActivityPopup,
  showSharePanel: (props: SharePanelProps) => rootStores.panelStore.show(<SharePanel {...props} />),
  showAlert: (props: CustomAlertViewProps) =>
    rootStores.modalStore.show(<CustomAlertView {...props} />),
  showFullscreenImage,
  animationProgress: new Animated.Value(0),
  showAnimation: (props: VectorAnimationProps) =>
    rootStores.modalStore.show(<VectorAnimation {...props} />),
};
