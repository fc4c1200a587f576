import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radius } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import type { CellSize } from '../list/ListItem';
import { GAP, getCardWidth } from './cardGeometry';

/** Where a card stands in its grid. */
export interface CardPlace {
  /** The size of its cell. */
  style: CellSize;
  index?: number;
  numColumns?: number;
}

interface Props extends CardPlace {
  /** What a screen reader says. */
  label?: string | null;
  /** What it says after the label, such as a price. */
  value?: string | null;
  testID: string;
  dimsWhenPressed?: boolean;
  onPress(): void;
  /** Buttons laid over the card. They stand beside its touch area, as buttons can't be nested. */
  controls?: ReactNode;
  children: ReactNode;
}

/** The white panel of everything that a product list draws. */
export function CardFrame({ style: cell, index = 0, numColumns = 2, ...props }: Props) {
  const side = index % numColumns === 0 ? styles.left : styles.right;
  return (
    <View style={[side, { width: getCardWidth(cell), height: cell.height - GAP.top }]}>
      <Touchable
        aria-label={props.label ?? undefined}
        aria-valuetext={props.value ?? undefined}
        testID={props.testID}
        activeOpacity={props.dimsWhenPressed ? 0.6 : 1}
        style={styles.card}
        onPress={props.onPress}
      >
        {props.children}
      </Touchable>
      {props.controls}
    </View>
  );
}

const styles = StyleSheet.create({
  left: { marginTop: GAP.top, marginLeft: GAP.outer, marginRight: GAP.inner },
  right: { marginTop: GAP.top, marginLeft: GAP.inner, marginRight: GAP.outer },
  card: { flex: 1, borderRadius: radius.medium, overflow: 'hidden', backgroundColor: colors.white },
});
