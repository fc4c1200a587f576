/*
 * Shows the web help for the service, for one type of it if the route names one. Links to the
 * cleaning flow are taken out of the web view and opened as a screen of their own.
 */
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { WebView } from '@/common/webPage/WebView';
import type { LoadRequest } from '@/common/webPage/WebView.types';
import { settings } from '@/platform/settings';

export default function FreeServiceHelpContainer({
  navigation,
  route,
}: ScreenProps<'FreeServiceHelp'>) {
  const type = route.params?.type;
  const uri = `${settings.webOrigin}/free_service_help${type ? `?type=${type}` : ''}`;

  function shouldLoad({ url }: LoadRequest) {
    // Returning false keeps the web view on the help page, so going back from the new screen finds
    // it as it was.
    if (!url.includes('clothes_clean_flow')) return true;
    navigation.navigate('WebPage', { uri: url });
    return false;
  }

  return (
    <TitledScreen title="raz使用帮助">
      <WebView source={{ uri }} onShouldStartLoad={shouldLoad} />
    </TitledScreen>
  );
}
