/*
 * Shows a product's first picture and mounts the animated ones inside it only while this card has
 * its turn. The turn is read from the root stores: the focused id must equal this card's id, and
 * the app's dynamicSwitch must be on.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { rootStores } from '@/stores';
import { colors } from '../../theme';
import { AppImage } from '../../ui/pictures/AppImage';
import { AnimatedProductPhoto, type AnimatedProductPhotoProps } from './AnimatedProductPhoto';
import { pixelWidth } from './cardGeometry';
import { useStoreAnswer } from './useStoreAnswer';

interface Props extends AnimatedProductPhotoProps {
  id: string | null;
  abnormal?: boolean;
  isViewableImageAnimated?: boolean;
  /** Labels over the photo. */
  children?: ReactNode;
}

const hasTurn = (id: Props['id']) =>
  rootStores.viewableStore.onFocusIndex === id && rootStores.appStore.dynamicSwitch;

/** The first picture of a product. It stays while the others play over it, so nothing flashes. */
export function ProductPhoto({ id, abnormal, isViewableImageAnimated, children, ...photo }: Props) {
  const isInFocus = useStoreAnswer(hasTurn, id);
  // When this turns false the animated pictures unmount and the still one is left. An abnormal
  // product, or one without a category, keeps its still picture even in focus.
  const plays = isInFocus && isViewableImageAnimated && !abnormal && !!photo.category;
  return (
    <AppImage
      source={{ uri: photo.data[0]?.giant_url }}
      qWidth={pixelWidth(photo.style)}
      style={[styles.photo, photo.style]}
    >
      {plays && <AnimatedProductPhoto {...photo} />}
      {children}
    </AppImage>
  );
}

const styles = StyleSheet.create({
  photo: { backgroundColor: colors.wash },
});
