/*
 * Shows the first of the given totes as a card in its tab form, with a heading above and a link to
 * the full list below. It takes the totes in the order it gets them, so the caller must put the
 * latest first.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { TextLink } from '../parts/TextLink';
import { CARD_PADDING } from '../parts/toteLook';
import type { PastTote } from './PastTote';
import { PastToteCard } from './PastToteCard';

/** Her latest past tote, and the way to the others if there are any. */
export function PastTotesSection({ totes: [latest, another] }: { totes: readonly PastTote[] }) {
  const navigation = useNavigation();
  // An empty list hides the heading too. A second tote is never drawn; its presence alone decides
  // whether the link appears.
  if (!latest) return null;
  return (
    <View>
      <Text style={styles.title}>历史衣箱</Text>
      <PastToteCard tote={latest} isOnTab />
      {another && (
        <TextLink
          title="查看全部历史衣箱"
          reach={0}
          style={styles.link}
          onPress={() => navigation.navigate('TotePast')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    marginTop: 28,
    marginLeft: CARD_PADDING,
    fontSize: fontSize.large,
    fontWeight: '700',
    color: colors.text,
  },
  link: { height: 52 },
});
