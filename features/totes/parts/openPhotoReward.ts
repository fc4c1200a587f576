import type { AppNavigation } from '@/common/navigation/AppNavigation';

/** The page about the reward for an outfit photo. */
export const openPhotoReward = (
  navigation: AppNavigation,
  incentive: { link_url: string | null },
) =>
  navigation.navigate('WebPage', { uri: incentive.link_url, hideShareButton: true, replace: true });
