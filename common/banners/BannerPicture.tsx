import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Maybe } from '@/stores/records';
import { Touchable } from '../ui/buttons/Touchable';
import { AppImage } from '../ui/pictures/AppImage';

/** The market endpoint names its picture `logo`, the main one `image_url`. */
export interface BannerRecord {
  id?: Maybe<string>;
  title?: Maybe<string>;
  link?: Maybe<string>;
  logo?: Maybe<string>;
  image_url?: Maybe<string>;
}

/** Long enough that the start of a scroll isn't taken for a press. */
export const PRESS_DELAY_MS = 100;

interface Props {
  banner: BannerRecord;
  /** Gives the picture its size. */
  style: StyleProp<ViewStyle>;
  activeOpacity?: number;
  onPress(): void;
  children?: ReactNode;
}

export function BannerPicture({ banner, style, activeOpacity = 0.85, onPress, children }: Props) {
  const { width } = StyleSheet.flatten(style) ?? {};

  return (
    <Touchable
      testID="banner"
      aria-label={banner.title || '活动'}
      activeOpacity={activeOpacity}
      unstable_pressDelay={PRESS_DELAY_MS}
      onPress={onPress}
    >
      <AppImage
        source={{ uri: banner.logo || banner.image_url }}
        qWidth={typeof width === 'number' ? width * 3 : undefined}
        style={style}
      >
        {children}
      </AppImage>
    </Touchable>
  );
}
