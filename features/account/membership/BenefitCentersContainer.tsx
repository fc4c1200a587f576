import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useListScroll } from '@/common/paging/useListScroll';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { colors, fontSize, space } from '@/common/theme';
import { useInsets } from '@/common/ui/edges/useInsets';
import { Spinner } from '@/common/ui/motion/Spinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { BenefitHeader } from './BenefitHeader';
import { BenefitItem } from './BenefitItem';
import { type Benefit, openBenefit } from './openBenefit';

/** The tasks for which the service rewards her. Coming back from one shows its new state. */
export default function BenefitCentersContainer({ navigation }: ScreenProps<'BenefitCenters'>) {
  const { bottom } = useInsets();
  const scroll = useListScroll();
  const [tasks, setTasks] = useState<readonly Benefit[]>();

  const load = useLoad(async () => {
    const { customer_benefit_centers: found } = await ask(
      SERVICE_TYPES.me.QUERY_CUSTOMER_BENEFIT_CENTERS,
      {},
    );
    if (!found) throw NETWORK_MESSAGE;
    setTasks(found);
  });
  useFocusEffect(useCallback(() => void load(), [load]));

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
          <Spinner size={30} style={styles.spinner} />
        )}
      </Animated.ScrollView>
      <BenefitHeader scroll={scroll} goBack={navigation.goBack} />
    </View>
  );
}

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
