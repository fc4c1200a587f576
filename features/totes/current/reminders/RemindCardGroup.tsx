/*
 * Stacks reminder cards in one panel, folded to the first while there are more, and draws two
 * chain links at its lower edge.
 */
import { Children, type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { FoldLink } from '../../parts/TextLink';
import { CARD_PADDING, toteLook } from '../../parts/toteLook';

const CHAIN_LINK = require('@/assets/images/tote_tab/chain_link.svg');

/** A panel that hangs on the tote's card below. It shows its first card, the others on demand. */
export function RemindCardGroup({ children }: PropsWithChildren) {
  const [isOpen, setIsOpen] = useState(false);
  // `toArray` drops null and false, so reminders left out by a condition don't count. An element
  // that renders nothing still does, and would leave a gap or a needless fold link.
  const cards = Children.toArray(children);
  if (cards.length === 0) return null;

  return (
    <View style={[toteLook.card, styles.panel]}>
      <View style={[styles.cards, cards.length === 1 && styles.alone]}>
        {isOpen ? cards : cards.slice(0, 1)}
      </View>
      {cards.length > 1 && <FoldLink isOpen={isOpen} onToggle={() => setIsOpen(!isOpen)} />}
      <AppImage source={CHAIN_LINK} description="" style={[styles.link, styles.left]} />
      <AppImage source={CHAIN_LINK} description="" style={[styles.link, styles.right]} />
    </View>
  );
}

/**
 * Of a link's 26 points, 11 lie within the panel and 15 hang below it. The `zIndex` keeps them
 * above what follows.
 */
const styles = StyleSheet.create({
  panel: { zIndex: 1, marginBottom: 4 },
  cards: { gap: 12, paddingTop: 16, paddingHorizontal: CARD_PADDING },
  alone: { paddingBottom: 18 },
  link: { position: 'absolute', bottom: -15, width: 10, height: 26 },
  left: { left: 12 },
  right: { right: 12 },
});
