import { observer } from 'mobx-react';
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { CollectionEvaluationPanel } from '../evaluation/CollectionEvaluationPanel';
import { isServiceLink } from '../links/isServiceLink';
import { isWebLink } from '../links/isWebLink';
import type { ScreenProps } from '../navigation/ScreenProps';
import type { WebPageParams } from '../navigation/WebPageParams';
import { SharePanel } from '../share/SharePanel';
import { colors } from '../theme';
import { AboveKeyboard } from '../ui/edges/AboveKeyboard';
import { LoadingLayer } from '../ui/layers/LoadingLayer';
import { OverlayPanel } from '../ui/layers/OverlayPanel';
import { BarButtonItem, NavigationBar, SafeAreaView } from '../ui/NavigationBar';
import { AppWebView, type AppWebViewHandle } from './AppWebView';
import { asText } from './asText';
import { createReadingReport } from './createReadingReport';
import {
  isLotteryPage,
  nameCustomer,
  nameVersion,
  retrace,
  withoutCustomer,
} from './decorateAddress';
import { getBarTitle } from './getBarTitle';
import { handlePageMessage, type PageShare } from './handlePageMessage';
import type { PageScroll, PageState } from './WebView.types';

type Props = ScreenProps<'WebPage'> & { uri: string };

const Page = observer(({ uri, navigation, route }: Props) => {
  const { appStore, currentCustomerStore, panelStore } = rootStores;
  const params: Partial<WebPageParams> = route.params ?? {};
  const { collection } = params;
  const fixedTitle = asText(params.title);

  const [pageTitle, setPageTitle] = useState('');
  const [url, setUrl] = useState(uri);
  /** As the bar tells it. A foreign page that asks for one of ours still stands there until that one speaks. */
  const [bearer, setBearer] = useState(uri);
  const [makesRoom, setMakesRoom] = useState(false);
  const [pupVisible, setPupVisible] = useState(false);
  const [reading] = useState(() => createReadingReport(uri));
  const webView = useRef<AppWebViewHandle>(null);
  /** Its lottery pages don't name her: they may be opened again for another customer. */
  const place = useRef<PageState>(null);
  const landingShare = useRef<PageShare>({});
  const scrollReports = useRef(0);

  // A new address reloads the page, which only another customer may cause, or a new session.
  const { source, customerPair } = useMemo(() => {
    const { id, encryptCustomer } = currentCustomerStore;
    const customerPair = id && encryptCustomer ? `customer_id=${encryptCustomer}` : undefined;
    const name = (address: string) => nameCustomer(address, customerPair);
    const first = nameVersion(name(uri), appStore.currentVersion);
    // She stays where she is, and her way back ends on the first page.
    const wayBack = place.current ? retrace(first, place.current).map(name) : [first];
    return { customerPair, source: { uri: wayBack.pop(), wayBack } };
  }, [session.login, currentCustomerStore.id]);

  useEffect(() => reading.finish, [reading]);
  useEffect(
    () => navigation.addListener('blur', () => webView.current?.pauseMedia()),
    [navigation],
  );

  const offerTitle = (title?: string) => title && setPageTitle(title);
  const share = (content: PageShare) =>
    panelStore.show(<SharePanel notNeedReferral {...content} />);
  const onAddress = (address: string) => {
    setUrl(address);
    if (!isServiceLink(address)) setBearer(address);
  };
  const hideFloat = () => setPupVisible(false);

  function sharePage() {
    const landing = landingShare.current;
    share({
      url: landing.url ?? withoutCustomer(url, customerPair),
      title: fixedTitle ?? landing.title ?? pageTitle,
      description: landing.description ?? '',
      thumbImage: asText(params.shareThumbImage) ?? landing.thumbImage,
    });
  }

  function goBack() {
    if (place.current?.canGoBack && webView.current) webView.current.goBack();
    else navigation.goBack();
  }

  function onNavigationStateChange(state: PageState) {
    if (!isWebLink(state.url)) return;
    const unname = (address: string) =>
      isLotteryPage(address) ? withoutCustomer(address, customerPair) : address;
    place.current = { ...state, url: unname(state.url), wayBack: state.wayBack.map(unname) };
    if (!state.loading) webView.current?.injectScripts(state.url);
    onAddress(state.url);
    reading.onAddress(withoutCustomer(state.url, customerPair));
  }

  function onMessage(text: string, from: string) {
    if (isServiceLink(from)) setBearer(from);
    handlePageMessage(text, {
      url: from,
      navigation,
      offerTitle,
      share,
      keepShare: (content) => {
        landingShare.current = content;
      },
      onFinishedQuiz: params.onFinishedQuiz,
      onRoomMade: () => setMakesRoom(true),
    });
  }

  function onScroll(scroll: PageScroll) {
    reading.onScroll(scroll);
    // The first report can come from the layout alone; the second shows that she is reading.
    const hasBegunReading = ++scrollReports.current === 2;
    if (hasBegunReading && collection?.like_enable && !collection.customer_ensemble) {
      setPupVisible(true);
    }
  }

  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        {...getBarTitle(params, bearer, pageTitle)}
        leftBarButtonItem={<BarButtonItem buttonType="back" onPress={goBack} />}
        rightBarButtonItem={
          !params.hideShareButton && <BarButtonItem buttonType="share" onPress={sharePage} />
        }
      />
      <AboveKeyboard isLeftToChildren={makesRoom} style={styles.page}>
        {session.state === 'signingIn' ? (
          <LoadingLayer />
        ) : (
          // An iPhone's web view takes the session as it opens, and hands back what it has: so a new
          // session needs a new view, and none may be open until it is known whose it is.
          <AppWebView
            key={session.login}
            ref={webView}
            source={source}
            navigation={navigation}
            route={route}
            useReplace={!!params.replace || isLotteryPage(url)}
            disableIntercept={params.disableIntercept}
            actions={Array.isArray(params.actions) ? params.actions : null}
            getWebviewUrl={onAddress}
            updateCurrentTitle={offerTitle}
            onNavigationStateChange={onNavigationStateChange}
            onMessage={onMessage}
            onScroll={onScroll}
          />
        )}
      </AboveKeyboard>
      {pupVisible && collection && (
        <OverlayPanel componentType="Float" onClose={hideFloat}>
          <CollectionEvaluationPanel collection={collection} hide={hideFloat} />
        </OverlayPanel>
      )}
    </SafeAreaView>
  );
});

export default function CommonWebPage(props: ScreenProps<'WebPage'>) {
  // A link or a push can open this route with anything, or again with another address.
  const uri = asText(props.route.params?.uri) ?? '';
  return <Page key={uri} uri={uri} {...props} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { flex: 1 },
});
