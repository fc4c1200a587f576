/*
 * Confirms that a return was booked and offers two ways on: rating the tote, or going back to the
 * tote list. The route params decide what is shown: the rating picture appears only while isRated
 * is falsy, and return_warn goes to Outcome as its note. The picture replaces this screen instead
 * of pushing on top of it, so going back from the rating does not land here again.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Outcome } from '@/common/ui/layers/Outcome';
import { NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useBackKey } from '@/common/useBackKey';

export default function ToteReturnScheduledDoneContainer({
  navigation,
  route,
}: ScreenProps<'ToteReturnScheduledDone'>) {
  // A missing isRated counts as not rated, so the invitation shows. toteId serves only that
  // invitation, as the param of the rating screen.
  const { toteId, isRated, return_warn } = route.params;

  // The steps under this screen would lead her to book the same return again.
  useBackKey(navigation.popToTop);

  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar title="预约完成" />
      <Outcome title="预约归还成功" note={return_warn} markSize={scaleSize(64)}>
        {!isRated && (
          <Touchable
            aria-label="评价衣箱"
            style={styles.invitation}
            onPress={() => navigation.replace('ToteRatingDetails', { toteId })}
          >
            <AppImage
              source={require('@/assets/images/returns/done_banner.webp')}
              style={styles.banner}
            />
          </Touchable>
        )}
      </Outcome>
      <Touchable style={styles.back} onPress={() => navigation.navigate('Totes')}>
        <Text style={styles.backTitle}>返回衣箱</Text>
      </Touchable>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  invitation: { marginTop: 40 },
  banner: { width: scaleSize(335), height: scaleSize(105) },
  back: { alignSelf: 'center', marginBottom: space.large, padding: space.medium },
  backTitle: { fontSize: fontSize.body, color: colors.accent },
});
