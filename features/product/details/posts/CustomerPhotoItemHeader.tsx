/*
 * Draws the top row of a post, with the author's avatar, nickname and subtitle inside one link and
 * a like button at the far end. The disabled flag goes to the link alone, so it has no effect on
 * the like button.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { SizeText } from '@/common/ui/text/SizeText';
import { Text } from '@/common/ui/text/Text';
import { CustomerHomeLink } from '@/features/community/kit/CustomerHomeLink';
import { getAuthorSubtitle } from '@/features/community/kit/getAuthorSubtitle';
import { getDressSize } from '@/features/community/kit/getDressSize';
import { CustomerPhotoLikeButton } from '@/features/community/kit/likes/CustomerPhotoLikeButton';
import type { ProductPost } from './useProductPosts';

type Props = Pick<ProductPost, 'id' | 'customer'> & { disabled: boolean };

export function CustomerPhotoItemHeader({ id, customer, disabled }: Props) {
  // The customer can be missing, hence the optional chaining. getAuthorSubtitle comes from the
  // community kit and takes the dress size as a second argument; the function of the same name in
  // this folder takes the author alone.
  return (
    <View style={styles.row}>
      <CustomerHomeLink customer={customer} disabled={disabled} wrapperStyle={styles.author}>
        <Avatar url={customer?.avatar} size={40} customer={customer} />
        <View style={styles.names}>
          <Text numberOfLines={1} style={styles.nickname}>
            {customer?.nickname}
          </Text>
          <SizeText numberOfLines={1} style={styles.subtitle}>
            {getAuthorSubtitle(customer, getDressSize(customer?.style))}
          </SizeText>
        </View>
      </CustomerHomeLink>
      <CustomerPhotoLikeButton id={id} />
    </View>
  );
}

/**
 * author and names may both shrink, so a long nickname is cut at one line instead of pushing the
 * like button out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  author: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  names: { flexShrink: 1 },
  nickname: { fontSize: fontSize.body, lineHeight: 20, fontWeight: '700', color: colors.text },
  subtitle: { fontSize: fontSize.small, lineHeight: 18, color: colors.textFaint },
});
