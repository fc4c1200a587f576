import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { AppImage } from '@/common/ui/AppImage';
import { Text } from '@/common/ui/Text';
import type { Maybe } from '@/stores/records';

export const isFreePurchase = (product: Maybe<{ charge_scope?: Maybe<string> }>) =>
  product?.charge_scope === 'free_purchase';

type Props = PropsWithChildren<{
  url: Maybe<string>;
  width: number;
  height: number;
  /** It came as a free purchase. */
  isTagged?: boolean;
}>;

export function ItemPhoto({ url, width, height, isTagged, children }: Props) {
  return (
    <AppImage source={{ uri: url }} resizeMode="cover" style={[styles.photo, { width, height }]}>
      {isTagged && <Text style={styles.tag}>vav</Text>}
      {children}
    </AppImage>
  );
}

const styles = StyleSheet.create({
  photo: { backgroundColor: colors.wash },
  tag: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 6,
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.accent,
  },
});
