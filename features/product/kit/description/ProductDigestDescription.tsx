/*
 * Draws a description with a bar behind the characters its digests mark. Without digests it stays
 * one plain text; otherwise markDigests splits it into lines, groups and characters, which become
 * nested views, so that wrapping falls between groups. memo spares drawing all those cells again
 * while both props stay the same.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductDetail } from '@/common/products/ProductDetail';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { type Character, markDigests } from './markDigests';

interface Props {
  description: Maybe<ProductDetail['description']>;
  digests: Maybe<ProductDetail['product_digests']>;
}

/**
 * The bar comes before the text because later siblings are drawn on top.
 */
const drawCharacter = (character: Character | undefined, place: number) => (
  <View key={place}>
    {character?.isMarked && <View style={styles.bar} />}
    <Text style={styles.text}>{character?.text}</Text>
  </View>
);

/** A text can't have a bar behind a part of it, so each character is a cell of its own then. */
export const ProductDigestDescription = memo(({ description, digests }: Props) => {
  if (!description) return null;
  if (!digests?.length) return <Text style={styles.text}>{description}</Text>;

  // A screen reader gets the whole description as one label instead of single characters.
  return (
    <View accessible aria-label={description}>
      {markDigests(description, digests).map((groups, line) => (
        <View key={line} style={styles.line}>
          {groups.map((group, place) =>
            group.length === 1 ? (
              drawCharacter(group[0], place)
            ) : (
              <View key={place} style={styles.group}>
                {group.map(drawCharacter)}
              </View>
            ),
          )}
        </View>
      ))}
    </View>
  );
});

/**
 * The minHeight keeps the room of an empty line. A group wraps within itself only when it is wider
 * than the whole line.
 */
const styles = StyleSheet.create({
  line: { minHeight: 26, flexDirection: 'row', flexWrap: 'wrap' },
  group: { maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap' },
  text: { fontSize: fontSize.body, lineHeight: 26, color: colors.textSoft },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 4,
    height: 8,
    backgroundColor: '#fcdfd9',
  },
});
