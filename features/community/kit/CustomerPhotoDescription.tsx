/*
 * Renders a post's words with the first topic's title in front, both inside one text so that they
 * wrap as a single paragraph.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

interface Props {
  shareTopics?: Maybe<readonly { title?: Maybe<string>; url?: Maybe<string> }[]>;
  content?: Maybe<string>;
  /** Makes the topic a link. */
  onClickTopic?: (url: Maybe<string>) => void;
  /**
   * Reaches the outer text through the rest props, so the limit covers the title and the content
   * together.
   */
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
}

/** A post's words, after the title of its first topic. */
export function CustomerPhotoDescription({ shareTopics, content, onClickTopic, ...text }: Props) {
  const topic = shareTopics?.[0];
  // A topic without a title counts as none, even when it has a url. The blank view still takes up
  // 20 of height.
  if (!topic?.title && !content) return <View style={styles.blank} />;

  return (
    <Text {...text} style={[styles.text, text.style]}>
      {!!topic?.title && (
        <Text
          role={onClickTopic && 'link'}
          style={onClickTopic && styles.link}
          onPress={onClickTopic && (() => onClickTopic(topic.url))}
        >
          {`${topic.title} `}
        </Text>
      )}
      {content}
    </Text>
  );
}

const styles = StyleSheet.create({
  blank: { height: 20 },
  text: { fontSize: fontSize.body, lineHeight: 22, color: colors.text },
  link: { color: colors.accent },
});
