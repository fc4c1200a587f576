import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ParamList } from '@/common/navigation/ScreenProps';
import { useLightStatusBar } from '@/common/navigation/useLightStatusBar';
import { HomeIcon, HomeScrollTopTopIcon } from '@/common/tabBar/tabOptions';
import { useWhenScrolled } from './feedHooks';
import { useIsFarDown } from './useIsFarDown';

interface Props {
  /** Beyond this offset the status bar lies on white. */
  whiteFrom: number;
  scrollToTop(): void;
}

/** Draws nothing: it keeps the status bar and the tab's button in step with the feed. */
export function FeedBars({ whiteFrom, scrollToTop }: Props) {
  const navigation = useNavigation<BottomTabNavigationProp<ParamList>>();
  const isFarDown = useIsFarDown();
  const isOnWhite = useWhenScrolled((offset) => offset > whiteFrom);
  useLightStatusBar(!isOnWhite);

  useEffect(() => {
    if (!isFarDown) return;
    navigation.setOptions(HomeScrollTopTopIcon(() => navigation.isFocused() && scrollToTop()));
    return () => navigation.setOptions(HomeIcon());
  }, [isFarDown, navigation, scrollToTop]);

  return null;
}
