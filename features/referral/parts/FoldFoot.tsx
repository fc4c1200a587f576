import { type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors, space } from '@/common/theme';
import { ArrowLink } from './ArrowLink';

/** The end of a card: its details, while she has them unfolded, over the toggle. */
export function FoldFoot({ children }: PropsWithChildren) {
  const [isUnfolded, setIsUnfolded] = useState(false);
  return (
    <>
      {isUnfolded && children}
      <ArrowLink
        title={isUnfolded ? '收起' : '详情'}
        arrow={isUnfolded ? 'arrow-up' : 'arrow-down'}
        color={colors.textFaint}
        style={styles.toggle}
        onPress={() => setIsUnfolded((was) => !was)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  toggle: {
    height: 40,
    marginHorizontal: space.medium,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
});
