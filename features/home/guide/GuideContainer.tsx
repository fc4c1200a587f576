import { AnalyticsTracker } from '../../../common/analytics/AnalyticsTracker';
import {
  ScreenPlaceholder,
  UnderConstruction,
} from '../../../common/placeholder/ScreenPlaceholder';
import { Button } from '../../../common/ui/Button';
import type { RootStores } from '../../../stores';
import { withStores } from '../../../stores/withStores';

function GuideContainer({ appStore }: Pick<RootStores, 'appStore'>) {
  const _finishGuide = () => {
    appStore.isGuided = true;
    // The main stack doesn't report the route that it starts with.
    AnalyticsTracker.onPageStart('Home');
  };
  return (
    <ScreenPlaceholder>
      <UnderConstruction>
        <Button title="先逛逛" onPress={_finishGuide} />
      </UnderConstruction>
    </ScreenPlaceholder>
  );
}

export default withStores('appStore')(GuideContainer);
