import { StyleSheet, View, type ViewProps } from 'react-native';
import type { Edge } from 'react-native-safe-area-context';
import { EdgesTaken } from './EdgesTaken';
import { useInsets } from './useInsets';

interface Props extends ViewProps {
  /** All four unless given. */
  edges?: readonly Edge[];
}

/** A screen's outermost view: keeps its children clear of the notch and the system bars. */
export function SafeAreaView({ edges, style, children, ...props }: Props) {
  const insets = useInsets();
  const at = (edge: Edge) => (!edges || edges.includes(edge) ? insets[edge] : 0);
  // A clear border, since children with an absolute position would ignore a padding.
  const border = {
    borderTopWidth: at('top'),
    borderRightWidth: at('right'),
    borderBottomWidth: at('bottom'),
    borderLeftWidth: at('left'),
  };

  return (
    <View {...props} style={[style, styles.clear, border]}>
      <EdgesTaken top={at('top')} right={at('right')} bottom={at('bottom')} left={at('left')}>
        {children}
      </EdgesTaken>
    </View>
  );
}

const styles = StyleSheet.create({
  clear: { borderColor: 'transparent' },
});
