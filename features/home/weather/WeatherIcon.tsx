/*
 * Shows the icon of a weather condition, moving or still. The animations belong to the part of
 * home that loads later, so the still picture serves until that is there, and for a condition that
 * has no animation.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { useAppReturn } from '@/common/useAppReturn';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import type { Maybe } from '@/stores/records';
import { useLaterHome } from '../tab/useLaterHome';
import { CONDITION_DAY_DATAS } from './CONDITION_DAY_DATAS';

/** Today's weather. It moves only while somebody can see it. */
export function WeatherIcon({
  condition,
  isInView,
}: {
  condition: Maybe<string>;
  isInView: boolean;
}) {
  const animation = useLaterHome()?.weatherAnimations.get(condition);
  const isFocused = useIsFocused();
  const [returns, setReturns] = useState(0);
  // A phone stops the player in the background.
  useAppReturn(() => setReturns(returns + 1));

  if (animation && isFocused && isInView) {
    // A new `key` makes React mount a fresh player, so the loop runs again after a return to the
    // app.
    return <VectorAnimation key={returns} source={animation} loop style={styles.icon} />;
  }
  return (
    <AppImage source={CONDITION_DAY_DATAS.get(condition)} description="" style={styles.icon} />
  );
}

const styles = StyleSheet.create({
  icon: { width: 32, height: 32 },
});
