/*
 * Shows the benefit tasks under a banner that scrolls beneath a fading header. useNeededAnswer
 * fetches the tasks and useReturn is given its askAgain, so the list can be refreshed. One scroll
 * object links the two halves: the scroll view feeds it and BenefitHeader reads it. Pressing a
 * card passes its task to openBenefit along with the navigation.
 */
import type { ResultOf } from 'gql.tada';
import { Animated, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_CUSTOMER_BENEFIT_CENTERS } from '@/api/groups/me';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useListScroll } from '@/common/paging/useListScroll';
import { colors, fontSize, space } from '@/common/theme';
import { useInsets } from '@/common/ui/edges/useInsets';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Spinner } from '@/common/ui/motion/Spinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { useReturn } from '@/common/useReturn';
import { BenefitHeader } from './BenefitHeader';
import { BenefitItem } from './BenefitItem';
import { openBenefit } from './openBenefit';

/**
 * Defined outside the component, so the hook receives the same function on each render.
 */
const readTasks = (data: ResultOf<typeof QUERY_CUSTOMER_BENEFIT_CENTERS>) =>
  data.customer_benefit_centers;

/** The tasks for which the service rewards her. Coming back from one shows its new state. */
export default function BenefitCentersContainer({ navigation }: ScreenProps<'BenefitCenters'>) {
  // The bottom inset becomes padding of the content, so the last line can be scrolled clear of the
  // screen's lower edge.
  const { bottom } = useInsets();
  const scroll = useListScroll();
  const answer = useNeededAnswer(SERVICE_TYPES.me.QUERY_CUSTOMER_BENEFIT_CENTERS, readTasks);
  // Empty until an answer is found, and then Awaited stands in for the list. An empty list still
  // counts as found: no cards, but the footer shows.
  const tasks = answer.found;
  useReturn(answer.askAgain);

  // BenefitHeader comes after the scroll view, so it is painted on top of it. The throttle of 16
  // asks for a scroll event about once per frame, which keeps the fade smooth.
  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        bounces={false}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingBottom: bottom }}
        onScroll={scroll.binding.onScroll}
      >
        <AppImage
          source={require('@/assets/images/account/benefit_banner.webp')}
          description="福利中心"
          style={styles.banner}
        />
        {tasks?.map((task) => (
          <BenefitItem key={task.id} data={task} onClick={() => openBenefit(task, navigation)} />
        ))}
        {tasks ? (
          <Text style={styles.footer}>更多福利陆续增加中…</Text>
        ) : (
          <Awaited answer={answer} waiting={<Spinner size={30} style={styles.spinner} />} />
        )}
      </Animated.ScrollView>
      <BenefitHeader scroll={scroll} goBack={navigation.goBack} />
    </View>
  );
}

/**
 * The banner's negative margin draws the first card up over its lower edge by scaleSize(16).
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.ground },
  banner: { height: scaleSize(184), marginBottom: -scaleSize(16) },
  footer: {
    marginVertical: space.medium,
    fontSize: fontSize.small,
    color: colors.textFaint,
    textAlign: 'center',
  },
  spinner: { marginTop: 100, alignSelf: 'center' },
});
