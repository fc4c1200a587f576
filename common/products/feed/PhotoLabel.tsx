import { StyleSheet } from 'react-native';
import { AppImage } from '../../ui/pictures/AppImage';
import { INSET } from '../card/cardGeometry';

const LABELS = {
  stylist: {
    source: require('@/assets/images/product_list/label_stylist.webp'),
    text: '搭配师示范',
    width: 72,
  },
  customer: {
    source: require('@/assets/images/product_list/label_customer.webp'),
    text: '会员晒单',
    width: 60,
  },
  look: {
    source: require('@/assets/images/product_list/label_look.webp'),
    text: '精选搭配',
    width: 60,
  },
};

/** Stands on the lower edge of a feed item's picture and says what kind of item it is. */
export function PhotoLabel({ kind }: { kind: keyof typeof LABELS }) {
  const { source, text, width } = LABELS[kind];
  return <AppImage source={source} description={text} style={[styles.label, { width }]} />;
}

const styles = StyleSheet.create({
  label: { position: 'absolute', left: INSET, bottom: 0, height: 21 },
});
