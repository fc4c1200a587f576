/*
 * Ends a card with a toggle that shows or hides the children above it, starting folded.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { Line } from '@/common/ui/Line';
import { ArrowLink } from './ArrowLink';

/** The end of a card: its details, while she has them unfolded, over the toggle. */
export function FoldFoot({ children }: PropsWithChildren) {
  // Held here, so each card folds on its own. Folding unmounts the children and any state inside
  // them is lost; they start afresh when unfolded again.
  const [isUnfolded, setIsUnfolded] = useState(false);
  return (
    <>
      {isUnfolded && children}
      <View style={styles.toggle}>
        <Line at="top" />
        <ArrowLink
          title={isUnfolded ? '收起' : '详情'}
          arrow={isUnfolded ? 'arrow-up' : 'arrow-down'}
          color={colors.textFaint}
          style={styles.link}
          onPress={() => setIsUnfolded((was) => !was)}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  toggle: { marginHorizontal: space.medium },
  link: { height: 40, paddingTop: StyleSheet.hairlineWidth },
});
