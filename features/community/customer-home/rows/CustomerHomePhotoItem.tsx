/*
 * Draws one post of a home: an optional date, the words with their topics and badge, a sideways
 * strip of photos and a bar for likes. A tap on a photo goes to the parent through `onPhoto`,
 * whereas a topic that has an address opens its web page from here.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import { CustomerPhotoLikeBar } from '../../photos/post/CustomerPhotoLikeBar';
import { FeaturedBadge } from '../../photos/post/FeaturedBadge';
import type { ShownPost } from '../../photos/ShownPost';

/** Ten blanks as wide as the badge, whatever the font's own blank measures. */
const ROOM_FOR_BADGE = '\u2005'.repeat(10);

interface Props {
  post: ShownPost;
  showsDate: boolean;
  /**
   * `index` counts from 0, while the spoken label of a photo counts from 1.
   */
  onPhoto(index: number): void;
}

/** A post in a home, with its photos side by side. */
export function CustomerHomePhotoItem({ post, showsDate, onPhoto }: Props) {
  const navigation = useNavigation();
  // Either false or a text. The `!!date` below also stops an empty text, which React Native does
  // not accept directly inside a `View`.
  const date = showsDate && formatDate(post.created_at, 'YYYY-MM-DD');
  const topics = post.share_topics ?? [];
  // Governs both the blanks before the words and whether the block is drawn, so a post with a
  // badge but no words still gets a line for the badge.
  const hasBadge = !!(post.featured || post.best_featured);

  // The topics are nested in the outer `Text`, so they flow and wrap with the content yet take
  // their own taps. Missing `photos` become one empty entry, which shows as a single tile in the
  // wash colour; an empty array shows no tile. The small `windowSize` limits how many photos stay
  // mounted in each post.
  return (
    <View testID="home-post" style={styles.post}>
      {!!date && <Text style={styles.date}>{date}</Text>}
      {(hasBadge || topics.length > 0 || !!post.content) && (
        <View>
          <Text style={styles.words}>
            {hasBadge && ROOM_FOR_BADGE}
            {topics.map(({ title, url: uri }, index) => (
              <Text
                key={index}
                role="link"
                style={styles.topic}
                onPress={() =>
                  uri && navigation.navigate('WebPage', { uri, hideShareButton: true })
                }
              >
                {title}
              </Text>
            ))}
            {topics.length > 0 && '  '}
            {post.content}
          </Text>
          <FeaturedBadge post={post} style={styles.badge} />
        </View>
      )}
      <FlatList
        horizontal
        data={post.photos ?? [{}]}
        renderItem={({ item, index }) => (
          <Touchable aria-label={`第${index + 1}张照片`} onPress={() => onPhoto(index)}>
            <AppImage source={{ uri: item.mobile_url }} qWidth={432} style={styles.photo} />
          </Touchable>
        )}
        initialNumToRender={3}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.photos}
      />
      <CustomerPhotoLikeBar id={post.id} customer={post.customer} style={styles.likes} />
    </View>
  );
}

/**
 * `strip` takes back the post's side margins so that photos can scroll past them, and `photos`
 * pads the left again, which lines the first one up with the text. On the right, the last photo's
 * own margin adds to the smaller padding.
 */
const styles = StyleSheet.create({
  post: {
    marginHorizontal: space.medium,
    paddingVertical: 20,
    gap: 12,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  date: { fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  words: { fontSize: fontSize.body, lineHeight: 22, color: colors.text },
  topic: { color: colors.accent },
  badge: { top: 2 },
  strip: { marginHorizontal: -space.medium },
  photos: { paddingLeft: space.medium, paddingRight: space.small },
  photo: {
    width: scaleSize(144),
    height: scaleSize(192),
    marginRight: space.small,
    borderRadius: radius.medium,
    backgroundColor: colors.wash,
  },
  likes: { marginTop: space.small },
});
