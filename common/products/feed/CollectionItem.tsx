/*
 * Shows a topic as one picture that fills the cell, with a shade and white texts over its lower
 * part. The tap is left to FeedCard, which hands the entry and its index to the list, so the
 * button-like text at the bottom has no handler of its own.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '../../theme';
import { AppImage } from '../../ui/pictures/AppImage';
import { Text } from '../../ui/text/Text';
import { INSET } from '../card/cardGeometry';
import type { CollectionEntry } from '../list/ListItem';
import { FeedCard, type FeedItemProps } from './FeedCard';

const SHADE = require('@/assets/images/product_list/shade.svg');

/** A fashion topic among the products. */
export function CollectionItem(props: FeedItemProps<CollectionEntry>) {
  const { title, product_hybrid_photo_url } = props.data;
  return (
    <FeedCard {...props} label={title} testID="feed-collection">
      <AppImage source={{ uri: product_hybrid_photo_url }} unCompress style={styles.picture} />
      <AppImage source={SHADE} resizeMode="stretch" description="" style={styles.shade} />
      <View style={styles.texts}>
        <Text style={styles.heading}>#时尚专题#</Text>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.button}>立即查看</Text>
      </View>
    </FeedCard>
  );
}

/**
 * The picture flexes to fill the frame, while the shade and the texts are absolute and take no
 * room from it. They are painted in the order of the JSX, so the shade must come after the picture
 * and before the texts.
 */
const styles = StyleSheet.create({
  picture: { flex: 1, backgroundColor: colors.wash },
  /** Keeps the white texts readable on a light picture. */
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 150 },
  texts: { position: 'absolute', left: INSET, right: INSET, bottom: 16 },
  heading: { fontSize: fontSize.title, lineHeight: 25, fontWeight: '500', color: colors.white },
  title: { marginTop: 2, fontSize: fontSize.small, lineHeight: 17, color: colors.white },
  button: {
    width: 72,
    marginTop: 10,
    borderRadius: 13,
    overflow: 'hidden',
    fontSize: fontSize.small,
    lineHeight: 26,
    textAlign: 'center',
    color: colors.text,
    backgroundColor: colors.white,
  },
});
