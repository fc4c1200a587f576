import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DottedTab } from '@/common/ui/buttons/DottedTab';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { StepPager } from '../kit/StepPager';
import { DislikesPage } from './DislikesPage';
import { LikesPage } from './LikesPage';

const TABS = ['喜欢', '不喜欢'];

export default function PreferencesContainer() {
  const [index, setIndex] = useState(0);
  return (
    <TitledScreen title="偏好" hasBottomLine={false}>
      <View role="tablist" style={styles.tabs}>
        {TABS.map((title, place) => (
          <DottedTab
            key={title}
            title={title}
            isSelected={place === index}
            style={styles.tab}
            onSelect={() => setIndex(place)}
          />
        ))}
      </View>
      <StepPager index={index} isAnimated={false}>
        <LikesPage />
        <DislikesPage />
      </StepPager>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'space-evenly' },
  tab: { width: 96, height: 48, gap: 4 },
});
