/*
 * Presents a look through its primary product: the product's look picture stands in a portrait box
 * at the top, with the product's title, the look's name and a button-like text below. A tap
 * anywhere on the card goes through FeedCard, which passes on the look itself, not the product.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '../../theme';
import { AppImage } from '../../ui/pictures/AppImage';
import { Text } from '../../ui/text/Text';
import { INSET, portrait } from '../card/cardGeometry';
import type { LookEntry } from '../list/ListItem';
import { EmptyCell } from './EmptyCell';
import { FeedCard, type FeedItemProps } from './FeedCard';
import { PhotoLabel } from './PhotoLabel';

/** Of the cell's width, what the picture leaves free. */
const AROUND_PICTURE = 38;

/** A look among the products, shown by the product that it is built around. */
export function LookbookItem(props: FeedItemProps<LookEntry>) {
  const { name, primary_product: product } = props.data;
  // Both the picture and the title come from the product, so without one just the cell's room is
  // kept.
  if (!product) return <EmptyCell size={props.style} />;

  // A cell 186 wide passes 186 - 38 = 148 to portrait, which gives the picture's box. The picture
  // is then requested with a qWidth of twice the box's width.
  const size = portrait(props.style.width - AROUND_PICTURE);
  return (
    <FeedCard {...props} label={product.title} testID="feed-look">
      <View style={styles.stage}>
        <AppImage
          source={{ uri: product.look_main_photo_v2 }}
          qWidth={2 * size.width}
          resizeMode="contain"
          style={size}
        />
        <PhotoLabel kind="look" />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {product.title}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {name ? `${name}，一件多搭` : '一件多搭'}
        </Text>
        <View style={styles.button}>
          <Text style={styles.buttonText}>立即查看</Text>
        </View>
      </View>
    </FeedCard>
  );
}

/**
 * The label in the stage is absolute, so it lines up with the left edge of the stage, not of the
 * narrower picture. The texts flex into the height that the stage leaves and are centred there.
 */
const styles = StyleSheet.create({
  stage: { marginTop: 8, alignItems: 'center' },
  texts: { flex: 1, marginHorizontal: INSET, justifyContent: 'center' },
  title: { fontSize: fontSize.body, lineHeight: 20, fontWeight: '500', color: colors.text },
  name: { fontSize: fontSize.small, lineHeight: 18, color: colors.textFaint },
  button: {
    width: 72,
    height: 24,
    marginTop: 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.accent,
  },
  buttonText: { fontSize: fontSize.small, color: colors.accent },
});
