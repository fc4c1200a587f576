/*
 * Builds the contract alerts and shows them through the shared modal store.
 */
import { CustomAlertView, type CustomAlertViewProps } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';

const SUCCESS_PICTURE = { width: 50, height: 50 };

export const showAlert = (props: CustomAlertViewProps) =>
  rootStores.modalStore.show(<CustomAlertView {...props} />);

/**
 * `as const` keeps 'highLight' a literal type; as a plain string it would no longer fit the
 * alert's button type.
 */
export const okButton = (onClick?: () => void) =>
  ({ title: '好的', type: 'highLight', onClick }) as const;

export const showSuccessAlert = (title: string, message: string) =>
  showAlert({
    title,
    message,
    image: require('@/assets/images/alert/contract_success.svg'),
    imageStyle: SUCCESS_PICTURE,
    cancel: okButton(),
  });
