/*
 * Draws the strip at the foot of a recommendation card that tells why the garment was picked. The
 * kind's __typename chooses the layout in explain, and one shared helper prints the reason, with
 * fewer lines where the customers' row stands above it. RecommendCustomerAvatars limits how many
 * pictures that row holds. A kind that is null or of another type leaves the strip empty at its
 * fixed height.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { Kind } from './recommendationRules';

const MOST_AVATARS = 5;
const AVATAR = scaleSize(24);

export const RecommendCardFooter = memo(({ kind }: { kind: Kind }) => (
  <View style={styles.footer}>{explain(kind)}</View>
));

function explain(kind: Kind) {
  const reason = (lines: number) => (
    <Text numberOfLines={lines} style={styles.reason}>
      {kind?.reason}
    </Text>
  );

  switch (kind?.__typename) {
    case 'PersonalRecsItemFashionKind':
      return reason(4);
    case 'PersonalRecsItemSimilarCustomerKind':
      return (
        <>
          <View style={styles.row}>
            <RecommendCustomerAvatars customers={kind.customers ?? []} />
            <Text style={styles.alike}>和你相似的会员都喜欢此单品</Text>
          </View>
          {reason(2)}
        </>
      );
    // Without a product or a photo the uri is undefined. The fixed 54 by 80 box still takes its
    // room, so the reason stays where it is.
    case 'PersonalRecsItemSimilarProductKind':
      return (
        <View style={styles.row}>
          <AppImage
            source={{ uri: kind.origin_product?.hanging_photos?.[0]?.medium_url }}
            style={styles.origin}
          />
          {reason(4)}
        </View>
      );
    default:
      return null;
  }
}

function RecommendCustomerAvatars({
  customers,
}: {
  customers: readonly { avatar: string | null }[];
}) {
  // Takes one customer more than it pictures: five give five avatars, while eight give six rings,
  // with avatars at places 0 to 4 and the dots at place 5.
  return (
    <View style={styles.avatars}>
      {customers.slice(0, MOST_AVATARS + 1).map(({ avatar }, place) => (
        <View key={place} style={[styles.ring, place > 0 && styles.overlapping]}>
          {place < MOST_AVATARS ? (
            <Avatar url={avatar} size={AVATAR - 2} />
          ) : (
            <Text style={styles.more}>...</Text>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The ring's border of 1 on both sides is why the avatar inside measures AVATAR - 2. The margin of
 * overlapping makes a ring start scaleSize(19) after the start of the one before it.
 */
const styles = StyleSheet.create({
  footer: {
    height: 100,
    justifyContent: 'center',
    gap: space.small,
    paddingHorizontal: space.medium,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  reason: { flexShrink: 1, fontSize: 13, lineHeight: 20, color: colors.textSoft },
  alike: { marginLeft: 'auto', fontSize: scaleSize(12), color: colors.text },
  origin: { width: 54, height: 80, backgroundColor: colors.wash },
  avatars: { flexDirection: 'row' },
  ring: {
    width: AVATAR,
    height: AVATAR,
    alignItems: 'center',
    borderRadius: AVATAR / 2,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.line,
  },
  overlapping: { marginLeft: scaleSize(19) - AVATAR },
  more: { fontSize: 11, lineHeight: scaleSize(15), color: colors.textSoft },
});
