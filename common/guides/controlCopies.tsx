// Lifeless copies of the controls that the guides point at, drawn bright over the dimmed real ones.
import { StyleSheet, View } from 'react-native';
import { colors, radius } from '../theme';
import { AppImage } from '../ui/pictures/AppImage';
import { Icon } from '../ui/pictures/Icon';
import { scaleSize } from '../ui/scaleSize';
import { Text } from '../ui/text/Text';

/**
 * The strip is 126 high and the entry 60, set at the top right, so 66 stay empty beneath it.
 */
export function ToteCartEntry({ hasPortrait }: { hasPortrait: boolean }) {
  // Each path is written out in its own require, since the bundler resolves images from literal
  // strings and could not follow a path put together at run time.
  const source = hasPortrait
    ? require('@/assets/images/totes/personal_closet.webp')
    : require('@/assets/images/totes/help_me_choose.webp');
  return (
    <View style={styles.entryStrip}>
      <AppImage
        source={source}
        description={hasPortrait ? '专属衣橱' : '帮我选衣'}
        style={styles.entry}
        useRNImage
      />
    </View>
  );
}

/**
 * The left and right margins set the width: stretched across a parent 375 wide, the button is 375
 * - 160 - 16 = 199 wide. The size in its label is fixed text, not the one she has chosen.
 */
export function AddButton() {
  return (
    <View style={styles.addButton}>
      <Text style={styles.addTitle}>加入S码</Text>
    </View>
  );
}

/**
 * The tagging page centres its children, which would shrink the card to its content. Its alignSelf
 * of stretch overrides that and makes the white ground run the full width less the margins.
 */
export function RelatedProductsCard() {
  return (
    <View style={styles.card}>
      <Text style={styles.cardTitle}>标记照片中搭配的单品</Text>
      <AppImage
        source={require('@/assets/images/guide/tagging_2_p.webp')}
        style={{ width: scaleSize(343), height: scaleSize(100) }}
        resizeMode="contain"
      />
    </View>
  );
}

/**
 * A radius of 20 on a box of 40 makes it round. The right margin counts from the page's right
 * edge, as the tagging page that holds it aligns its content there.
 */
export function NextPhotoButton() {
  return (
    <View style={styles.nextPhoto}>
      <Icon name="arrow-right" size={18} color={colors.white} />
    </View>
  );
}

/**
 * An empty box as wide as the other answer comes first, so the picture falls in the right-hand
 * column. The two columns of 122 are centred together, which puts this one's middle 61 right of
 * the centre. At 145 wide the picture overhangs its column by 11.5 on either side.
 */
export function LikeButton() {
  return (
    <View style={styles.answers}>
      <View style={styles.otherAnswer} />
      <View style={[styles.answer, styles.raised]}>
        <AppImage
          source={require('@/assets/images/guide/recommend_like_guide.webp')}
          style={styles.like}
        />
      </View>
    </View>
  );
}

/**
 * The mirror of LikeButton: the empty box comes last, so the picture's middle lies 61 left of the
 * centre. At 175 wide it overhangs its column by 26.5 on either side, and it isn't raised.
 */
export function DislikeButton() {
  return (
    <View style={styles.answers}>
      <View style={styles.answer}>
        <AppImage
          source={require('@/assets/images/guide/recommend_dislike_guide.webp')}
          style={styles.dislike}
        />
      </View>
      <View style={styles.otherAnswer} />
    </View>
  );
}

/**
 * A fragment, so that the hint and the row become children of the page itself and stack there one
 * below the other. The row's bottom margin of 58 keeps both up from the page's lower edge.
 */
export function ProductCodeRow() {
  return (
    <>
      <AppImage
        source={require('@/assets/images/guide/detail_product_code_share.webp')}
        style={styles.codeHint}
      />
      <View style={styles.codeRow}>
        <Text style={styles.code}>米沃商品码 : xxxxxx</Text>
        <View style={styles.copyButton}>
          <Text style={styles.copyTitle}>复制</Text>
        </View>
      </View>
    </>
  );
}

/**
 * Without "as const" both values would widen to string, and the styles that spread them would no
 * longer type-check.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * These sizes don't pass through scaleSize, so the copies keep them on windows of any width. Only
 * the picture in RelatedProductsCard is scaled, in its own inline style.
 */
const styles = StyleSheet.create({
  entryStrip: { height: 126, alignItems: 'flex-end', paddingRight: 4 },
  entry: { width: 60, height: 60 },
  addButton: {
    ...centred,
    height: 44,
    marginLeft: 160,
    marginRight: 16,
    marginBottom: 8,
    borderRadius: radius.small,
    backgroundColor: colors.highlight,
  },
  addTitle: { fontSize: 14, fontWeight: '700', color: colors.white },
  card: {
    alignSelf: 'stretch',
    marginHorizontal: 10,
    paddingHorizontal: 5,
    paddingBottom: 10,
    backgroundColor: colors.white,
  },
  cardTitle: { marginVertical: 14, fontSize: 14, fontWeight: '700', color: '#333' },
  nextPhoto: {
    ...centred,
    width: 40,
    height: 40,
    marginTop: 3,
    marginRight: 29,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  answers: { flexDirection: 'row', justifyContent: 'center' },
  answer: { width: 122, alignItems: 'center' },
  otherAnswer: { width: 122, height: 108 },
  raised: { marginBottom: 22 },
  like: { width: 145, height: 116 },
  dislike: { width: 175, height: 156 },
  codeHint: { alignSelf: 'flex-end', width: 182, height: 157, marginRight: 21, marginBottom: 11 },
  codeRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 58,
    paddingHorizontal: 20,
    paddingVertical: 10,
    backgroundColor: '#f3f3f3',
  },
  code: { fontSize: 12, fontWeight: '700', letterSpacing: 0.4, color: colors.textSoft },
  copyButton: {
    ...centred,
    width: 52,
    height: 25,
    borderRadius: 14.5,
    backgroundColor: colors.accent,
  },
  copyTitle: { fontSize: 11, letterSpacing: 0.37, color: colors.white },
});
