/*
 * Shows the stylist's note on a white card, with a button that opens the results. The run comes in
 * as a prop, so no store is read here. Only the note and its date scroll, while the stylist's head
 * and the button keep their places.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { BottomBar } from '@/common/ui/edges/BottomBar';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import type { StylingService } from '@/stores/catalogue/RecommendServiceStore';
import { AccentScreen } from '../AccentScreen';
import { StylistHead } from '../StylistHead';
import { StylistText } from '../StylistText';

/** The stylist's note, before she first watches the results. */
export function RecommendStylistIntro({ run }: { run: StylingService }) {
  const navigation = useNavigation();
  // The head must stay outside the ScrollView, which would cut off the part of the portrait above
  // the card. The button navigates rather than replaces, so going back from the results returns to
  // this route.
  return (
    <AccentScreen title={null} onBack={navigation.goBack}>
      <BottomBar style={styles.page}>
        <View style={styles.card}>
          <StylistHead stylist={run.recommend_stylist} />
          <ScrollView>
            <StylistText html={run.description} />
            <Text style={styles.date}>{formatDate(run.completed_on, 'YYYY.MM.DD')}</Text>
          </ScrollView>
          <Button
            title="开启服务"
            isBold
            after={<Icon name="arrow-right" size={16} color={colors.white} />}
            onPress={() => navigation.navigate('RecommendedResult')}
          />
        </View>
      </BottomBar>
    </AccentScreen>
  );
}

/**
 * The card's top padding of 0 lets the margin of -12 in StylistHead lift the portrait 12 above the
 * edge; a padding of 12 or more would keep it inside. With flexShrink, a long note makes the text
 * scroll instead of pushing the card out of the page.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 20,
    paddingBottom: 64,
  },
  card: {
    flexShrink: 1,
    width: scaleSize(335),
    padding: space.large,
    paddingTop: 0,
    borderRadius: radius.large,
    backgroundColor: colors.white,
  },
  date: {
    marginVertical: space.medium,
    fontSize: fontSize.small,
    textAlign: 'right',
    color: colors.textFaint,
  },
});
