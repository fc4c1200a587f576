import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { Touchable } from '../ui/buttons/Touchable';
import { AppImage } from '../ui/pictures/AppImage';
import { AppendPhotoButton } from './AppendPhotoButton';
import { ImageView } from './ImageView';
import type { Photo } from './Photo';

interface Props<Item extends Photo> {
  array?: readonly Item[];
  /** The add tile shows while there are fewer photos; with -1 never. */
  maxLength?: number;
  /** The size and shape of every tile. */
  itemStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** No delete buttons. */
  disabled?: boolean;
  /** No add tile. */
  isStylist?: boolean;
  /** Drawn first. It can't be deleted and doesn't count. */
  lockCollectionItem?: Item | null;
  /** Takes the place of the plain add tile, which calls `appendCollectionItem`. */
  appendComponent?: ReactNode;
  appendCollectionItem?: () => void;
  deleteTheCollectionItem?: (item: Item) => void;
  /** Runs instead of the full-screen viewer. The locked item's index is -1. */
  onClickCollectionItem?: (item: Item, index: number) => void;
  /** Draws a tile's content in place of the photo. */
  renderItem?: (item: Item) => ReactNode;
}

/** A wrapping row of photo tiles. Its owner keeps the list and does the uploads. */
export function PhotoCollection<Item extends Photo>({
  array = [],
  maxLength = 3,
  itemStyle,
  wrapperStyle,
  disabled,
  isStylist,
  lockCollectionItem,
  appendComponent,
  appendCollectionItem,
  deleteTheCollectionItem,
  onClickCollectionItem,
  renderItem,
}: Props<Item>) {
  const renderContent = (item: Item, index: number, images?: readonly Item[]) =>
    renderItem ? (
      renderItem(item)
    ) : (
      <ImageView
        image={item}
        images={images}
        index={index}
        style={itemStyle}
        onPress={onClickCollectionItem && (() => onClickCollectionItem(item, array.indexOf(item)))}
      />
    );

  return (
    <View style={[styles.row, wrapperStyle]}>
      {!!lockCollectionItem && (
        <View style={styles.tile}>{renderContent(lockCollectionItem, 0)}</View>
      )}
      {array.map((item, index) => (
        <View key={item.uri} style={styles.tile}>
          {renderContent(item, index, array)}
          {!disabled && <DeleteButton onPress={() => deleteTheCollectionItem?.(item)} />}
        </View>
      ))}
      {array.length < maxLength &&
        !isStylist &&
        (appendComponent ?? (
          <AppendPhotoButton itemStyle={itemStyle} onPress={appendCollectionItem} />
        ))}
    </View>
  );
}

/** Shorter towards the photo: a tap in the middle of a small tile must not delete it. */
const DELETE_REACH = { top: 10, right: 10, bottom: 4, left: 4 };

function DeleteButton({ onPress }: { onPress: () => void }) {
  return (
    <Touchable
      aria-label="删除照片"
      {...touchSlop(DELETE_REACH)}
      style={styles.delete}
      onPress={onPress}
    >
      <AppImage source={require('@/assets/images/photos/close.svg')} style={styles.cross} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { paddingRight: 8, paddingBottom: 12 },
  delete: { position: 'absolute', top: 0, right: 8 },
  cross: { width: 21, height: 21 },
});
