import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSender } from '@/common/requests/useSender';
import { Spinner } from '@/common/ui/motion/Spinner';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { ServiceErrorPage } from '../InformationPage';
import { loadStylingService } from '../loadStylingService';
import { ViewedResults } from './viewed/ViewedResults';

/** The results that she has watched. With `isReady` the store holds them already. */
function RecommendStylingServiceViewedContainer({ isReady }: { isReady?: boolean }) {
  const run = rootStores.recommendServiceStore.recommendStylingService;
  const sender = useSender();
  const [isLoading, setLoading] = useState(!isReady);

  useEffect(() => {
    if (!isReady) loadStylingService(sender, () => setLoading(false));
  }, [isReady, sender]);

  if (isLoading) {
    return (
      <TitledScreen hasBottomLine={false}>
        <Spinner style={styles.spinner} />
      </TitledScreen>
    );
  }
  return run ? <ViewedResults run={run} /> : <ServiceErrorPage />;
}

export default observer(RecommendStylingServiceViewedContainer);

const styles = StyleSheet.create({
  spinner: { alignSelf: 'center', marginTop: 30 },
});
