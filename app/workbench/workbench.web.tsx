import { StackActions } from '@react-navigation/native';
import { Animated } from 'react-native';
import { pushWechatSubscribeMessage } from '@/common/advisor/pushWechatSubscribeMessage';
import { WechatSubscribeMessageModal } from '@/common/advisor/WechatSubscribeMessageModal';
import { ServiceRatingPanel } from '@/common/customerService/ServiceRatingPanel';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { showFullscreenImage } from '@/common/photoViewer/showFullscreenImage';
import { VectorAnimation } from '@/common/platform/views/VectorAnimation';
import type { VectorAnimationProps } from '@/common/platform/views/VectorAnimation.types';
import { ActivityPopup, type ActivityPopupProps } from '@/common/popups/ActivityPopup';
import { showNotificationDialog } from '@/common/push/showNotificationDialog';
import { SharePanel, type SharePanelProps } from '@/common/share/SharePanel';
import { shareCustomerPhoto } from '@/common/share/shareCustomerPhoto';
import { CustomAlertView, type CustomAlertViewProps } from '@/common/ui/layers/CustomAlertView';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { navigationRef } from '../navigation/navigationRef';
import { SamplePhotoRow, type SamplePhotoRowProps } from './SamplePhotoRow';

/** Acts as the handle of whichever screen is in front. */
const navigation = {
  ...navigationRef,
  push: (name: string, params?: object) => navigationRef.dispatch(StackActions.push(name, params)),
  replace: (name: string, params?: object) =>
    navigationRef.dispatch(StackActions.replace(name, params)),
} as AppNavigation;

function showActivityPopup(props: Omit<ActivityPopupProps, 'navigation'>) {
  rootStores.modalStore.show(
    <ActivityPopup {...({ ...props, navigation } as ActivityPopupProps)} />,
  );
}

/** Lets a test or a developer open what no screen opens yet. An entry goes when one does. */
export const workbench = {
  stores: rootStores,
  stackedRoutes: () => navigationRef.getRootState()?.routes.slice(1) ?? [],
  pushRoute: navigation.push,
  goBack: () => navigationRef.goBack(),
  showActivityPopup,
  showSharePanel: (props: SharePanelProps) => rootStores.panelStore.show(<SharePanel {...props} />),
  shareCustomerPhoto,
  askForAdvisor: (channel: string) => void pushWechatSubscribeMessage(navigation, true, channel),
  inviteToAdvisor: () =>
    rootStores.modalStore.show(
      <WechatSubscribeMessageModal navigation={navigation} channel="exit_payment_page" />,
    ),
  showAlert: (props: CustomAlertViewProps) =>
    rootStores.modalStore.show(<CustomAlertView {...props} />),
  showFloatingCard: (text: string) =>
    rootStores.panelStore.show(<Text style={{ height: 80 }}>{text}</Text>, {
      componentType: 'Float',
      contentStyle: { alignItems: 'center', backgroundColor: 'transparent' },
    }),
  showFullscreenImage,
  showPhotoRow: (props: SamplePhotoRowProps = {}) =>
    rootStores.panelStore.show(<SamplePhotoRow {...props} />),
  showServiceRating: () => rootStores.panelStore.show(<ServiceRatingPanel />),
  showNotificationDialog,
  animationProgress: new Animated.Value(0),
  showAnimation: (props: VectorAnimationProps) =>
    rootStores.modalStore.show(<VectorAnimation {...props} />),
};
