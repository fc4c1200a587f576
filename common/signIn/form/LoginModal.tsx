/*
 * Lays two sliding pages over the app: the sign-in form, whose visibility lives in the customer
 * store, and a web page, whose visibility and address are local state. The form opens the web page
 * through a callback, and the web page can't outlast the form.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import { AppWebView } from '../../webPage/AppWebView';
import { giveUpSignIn } from '../giveUpSignIn';
import { LoginForm } from './LoginForm';
import { SlidingPage } from './SlidingPage';

/** The SMS sign-in form, and above it the agreement page that she may open from there. */
export const LoginModal = observer(() => {
  const { appStore, currentCustomerStore } = rootStores;
  const { loginModalVisible, visibleLocalTelephone } = currentCustomerStore;
  const [webViewVisable, setWebViewVisable] = useState(false);
  const [webViewUri, setWebViewUri] = useState('');
  // Set while rendering, so that React renders again at once and the web page leaves together with
  // the form, whoever closed it.
  if (webViewVisable && !loginModalVisible) setWebViewVisable(false);

  const close = () => {
    keyboard.dismiss();
    giveUpSignIn();
  };
  const switchToLocalTelephone = () => {
    keyboard.dismiss();
    currentCustomerStore.setVerificationCodeModalVisible(false);
    // The pending action is read after the call above and handed on to the new opening.
    currentCustomerStore.setLoginModalVisible(true, currentCustomerStore.loginModalAction);
  };
  // Closing the page keeps the address, so its content stays while it slides away.
  const openPage = (uri: string) => {
    keyboard.dismiss();
    setWebViewUri(uri);
    setWebViewVisable(true);
  };

  return (
    <>
      <SlidingPage visible={loginModalVisible} label="登入页" onClose={close}>
        <LoginForm
          isWechatInstalled={appStore.inApplication.WeChat}
          visibleLocalTelephone={visibleLocalTelephone}
          onClickLocalTelephone={switchToLocalTelephone}
          onOpenPage={openPage}
        />
      </SlidingPage>
      <SlidingPage visible={webViewVisable} label="协议页" onClose={() => setWebViewVisable(false)}>
        <AppWebView source={{ uri: webViewUri }} style={styles.page} />
      </SlidingPage>
    </>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
});
