import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { compareVersion } from '@/common/version/compareVersion';
import { rootStores } from '@/stores';
import { InformationPage, ServiceErrorPage } from '../InformationPage';
import { loadStylingService } from '../loadStylingService';
import RecommendStylingServiceViewedContainer from '../results/RecommendStylingServiceViewedContainer';
import { LoadingPage, UpgradePage } from './informationPages';
import { RecommendInviteLetter } from './RecommendInviteLetter';
import { RecommendOpenedPage } from './RecommendOpenedPage';
import { RecommendStylistIntro } from './RecommendStylistIntro';

/** The only way into the styling service. Shows the page for the state that the service is in. */
function RecommendEntrance({ navigation }: ScreenProps<'RecommendEntrance'>) {
  const { recommendServiceStore: store, appStore } = rootStores;
  const sender = useSender();
  const [mode, setMode] = useState<'loading' | 'error' | 'upgrade' | 'ready'>('loading');

  useEffect(() => {
    loadStylingService(sender, (service) => {
      const type = service?.recommend_service_type;
      if (!type) return setMode('error');
      const isTooOld = compareVersion(
        appStore.currentVersion,
        type.remind_recommend_service_app_version,
      );
      setMode(isTooOld ? 'upgrade' : 'ready');
    });
  }, [sender, appStore]);

  if (mode === 'loading') return <LoadingPage />;
  if (mode === 'error') return <ServiceErrorPage />;
  if (mode === 'upgrade') {
    return <UpgradePage address={store.recommend_service_type?.recommend_service_upgrade_url} />;
  }

  switch (store.state) {
    case 'invite':
      return (
        <RecommendInviteLetter
          onClose={navigation.goBack}
          onJoin={() => navigation.replace('RecommendGuideChat')}
        />
      );
    case 'opened':
      return <RecommendOpenedPage />;
    case 'completed': {
      const run = store.recommendStylingService;
      if (run?.first_viewed) return <RecommendStylistIntro run={run} />;
      return <RecommendStylingServiceViewedContainer isReady />;
    }
    // A newer state, of which this app has nothing to say.
    default:
      return <InformationPage />;
  }
}

export default observer(RecommendEntrance);
