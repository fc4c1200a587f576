/*
 * Decides which page of the styling service to show, by checks whose order matters. First comes
 * the wait for an answer with a service type, then the app's version, and only then the state in
 * recommendServiceStore. As an observer it moves to another page by itself when that state
 * changes.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { compareVersion } from '@/common/version/compareVersion';
import { rootStores } from '@/stores';
import { InformationPage } from '../InformationPage';
import { ViewedResults } from '../results/viewed/ViewedResults';
import { useStylingService } from '../useStylingService';
import { UpgradePage, WaitingPage } from './informationPages';
import { RecommendInviteLetter } from './RecommendInviteLetter';
import { RecommendOpenedPage } from './RecommendOpenedPage';
import { RecommendStylistIntro } from './RecommendStylistIntro';

/** The only way into the styling service. Shows the page for the state that the service is in. */
function RecommendEntrance() {
  const navigation = useNavigation<AppNavigation>();
  const { recommendServiceStore: store, appStore } = rootStores;
  const answer = useStylingService();
  const type = answer.found?.recommend_service_type;
  // Loading, failure and an answer without a service type all end here. The answer is passed on so
  // that the page can show which it is.
  if (!type) return <WaitingPage answer={answer} />;
  // Stands before the switch, so the upgrade page takes precedence over the page of each state.
  if (compareVersion(appStore.currentVersion, type.remind_recommend_service_app_version)) {
    return <UpgradePage address={type.recommend_service_upgrade_url} />;
  }

  switch (store.state) {
    // Joining replaces this route, so going back from the chat doesn't return to the letter.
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
      if (!run) return <InformationPage />;
      // A truthy first_viewed puts the stylist's note before the results; false or missing goes
      // straight to them.
      return run.first_viewed ? <RecommendStylistIntro run={run} /> : <ViewedResults run={run} />;
    }
    // A newer state, of which this app has nothing to say.
    default:
      return <InformationPage />;
  }
}

export default observer(RecommendEntrance);
