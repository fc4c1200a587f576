/*
 * Polls for a customer's first tote while a clip plays, then gives way to the tote's screen. The
 * work is split over two effects joined by hasTote: one asks until a tote exists, the other
 * navigates once this screen is in front.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { customerChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { usePoll } from '@/common/requests/Poll';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { StylingClip } from './StylingClip';

/**
 * Used for the first wait as well as the later ones, so the first question goes out two seconds
 * after the start.
 */
const CHECK_EVERY_MS = 2000;

/** Waits for the first tote of a customer without a plan. */
export default function CustomizedToteContainer({ navigation }: ScreenProps<'CustomizedTote'>) {
  const [hasTote, setHasTote] = useState(false);
  const isInFront = useIsFocused();
  const poll = usePoll();

  useEffect(() => {
    poll.start({
      ask: () => ask(SERVICE_TYPES.totes.QUERY_TRACKER_TOTE, {}),
      firstWaitMs: CHECK_EVERY_MS,
      waitMs: CHECK_EVERY_MS,
      onAnswer({ latest_rental_tote }) {
        // No tote yet is a normal answer and asks for another round; 'done' ends the poll.
        if (!latest_rental_tote) return 'again';
        // Stored before the flag is set, so the tote is already in the store when the next screen
        // opens.
        rootStores.totesStore.latest_rental_tote = latest_rental_tote;
        setHasTote(true);
        return 'done';
      },
    });
  }, [poll]);

  useEffect(() => {
    // A tote may arrive while another screen lies on top. Replacing then waits until focus
    // returns, and as isInFront is a dependency, the effect runs again at that moment.
    if (!hasTote || !isInFront) return;
    navigation.replace('OnboardingTote');
    customerChanged();
  }, [hasTote, isInFront, navigation]);

  return (
    <TitledScreen title="定制衣箱" hasBottomLine={false}>
      <View style={styles.middle}>
        <StylingClip
          text="我们正在根据你的档案和最近天气为你推荐服饰"
          clip={require('@/assets/videos/onboarding/choosing.mp4')}
        />
      </View>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center', paddingBottom: 120 },
});
