import { useBottomTabBarHeight } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Spinner } from '@/common/ui/motion/Spinner';
import { Text } from '@/common/ui/text/Text';
import { UIScreen } from '@/stores/app/UIScreen';
import { useFeed } from '../feed/feedHooks';
import { TAG_BAR_HEIGHT } from './PhotoTagBar';

/** Those of five rows. */
const FEW_PHOTOS = 10;

/** Under a few photos it fills the list, so that the tag bar keeps its place at the top. */
export const NonMemberHomeFooter = observer(({ barHeight }: { barHeight: number }) => {
  const { posts, isMore } = useFeed();
  const listHeight = UIScreen.window.height - barHeight - useBottomTabBarHeight();
  const minHeight = posts.length <= FEW_PHOTOS ? listHeight - TAG_BAR_HEIGHT : undefined;

  return (
    <View style={[styles.footer, { minHeight }]}>
      {isMore ? <Spinner size={30} /> : <Text style={styles.note}>{' 仅展示社区近期内容 '}</Text>}
    </View>
  );
});

const styles = StyleSheet.create({
  footer: { alignItems: 'center', paddingTop: 20, paddingBottom: 100 },
  note: { fontSize: fontSize.small, color: colors.textFaint },
});
