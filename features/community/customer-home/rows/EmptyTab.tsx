/*
 * Shows what stands in a tab without rows: a sentence chosen by tab, for most of them with a
 * picture. Her own posts tab is the exception, as it invites her to post and has a button leading
 * there.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Button } from '@/common/ui/buttons/Button';
import { scaleSize } from '@/common/ui/scaleSize';
import { EmptyView, NO_POSTS_PICTURE } from '../../EmptyView';
import type { ListType } from '../homeTabs';

const NO_POSTS = { source: NO_POSTS_PICTURE, width: 180, height: 171 };
const NOTHING = {
  source: require('@/assets/images/community/nothing_yet.svg'),
  width: 188,
  height: 171,
};
const NO_FOLLOWS = '暂无关注的用户';

interface Props {
  type: ListType;
  isMe: boolean;
  /**
   * Matters only to `FollowCustomerPhotos`, where it tells following nobody from following people
   * who have posted nothing.
   */
  hasFollow: boolean;
}

export function EmptyTab({ type, isMe, hasFollow }: Props) {
  const navigation = useNavigation();

  if (type === 'CustomerPhotos' && isMe) {
    return (
      <EmptyView
        picture={NO_POSTS}
        text={'记录每一次你和米沃美衣之间的故事\n马上开启你的穿搭历程'}
        style={styles.view}
      >
        <Button
          title="立即晒单"
          isBold
          style={styles.button}
          onPress={() => navigation.navigate('MyCustomerPhotos')}
        />
      </EmptyView>
    );
  }

  // Needs an entry for each `ListType`, or the lookup below has nothing to spread.
  // `CustomerPhotos` is read here only for another's home, since her own has returned above.
  const looks = {
    CustomerPhotos: { picture: NO_POSTS, text: '暂无晒单' },
    PerfectClosets: { picture: NOTHING, text: '暂无满分单品' },
    StyleAlbum: { text: '暂无风格相册' },
    FollowCustomerPhotos: { picture: NOTHING, text: hasFollow ? '关注的用户暂无动态' : NO_FOLLOWS },
    CustomerFollows: { picture: NOTHING, text: NO_FOLLOWS },
  };
  return (
    <EmptyView {...looks[type]} style={[styles.view, type === 'CustomerFollows' && styles.lower]} />
  );
}

const styles = StyleSheet.create({
  view: { paddingTop: scaleSize(40) },
  lower: { marginTop: 48 },
  button: { width: 200 },
});
