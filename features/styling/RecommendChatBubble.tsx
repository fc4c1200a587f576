/*
 * Draws the adviser's words as chat bubbles beside her picture. RecommendChat cuts a text at blank
 * lines and hands each paragraph to a bubble: "A\nB\n\nC" gives two, the first with both A and B.
 * Pieces of nothing but white space are dropped, so leading blank lines make no empty bubble.
 * Without content it draws nothing.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';

type Props = PropsWithChildren<{ content?: Maybe<string>; recommender_image: Maybe<string> }>;

/** One thing that the adviser says. Children stand under her words. */
export function RecommendChatBubble({ content, recommender_image, children }: Props) {
  // The text is left out when there is no content, so a bubble can consist of children alone.
  return (
    <View style={styles.row}>
      <Avatar url={recommender_image} size={48} />
      <View style={styles.bubble}>
        {!!content && <Text style={chatText}>{content}</Text>}
        {children}
      </View>
    </View>
  );
}

/** A bubble for each paragraph. */
export const RecommendChat = ({ content, recommender_image }: Props) =>
  content
    ?.split(/\n\s*\n/)
    .filter((paragraph) => paragraph.trim())
    .map((paragraph, place) => (
      <RecommendChatBubble key={place} content={paragraph} recommender_image={recommender_image} />
    ));

/**
 * Exported so that text placed in a bubble as a child can look the same as her words.
 */
export const chatText = { fontSize: fontSize.body, lineHeight: 22, color: colors.text };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 10,
    marginBottom: space.large,
    paddingHorizontal: space.medium,
  },
  bubble: {
    flexShrink: 1,
    paddingHorizontal: 14,
    paddingVertical: 13,
    borderRadius: radius.large,
    borderTopLeftRadius: radius.large,
    backgroundColor: colors.white,
  },
});
