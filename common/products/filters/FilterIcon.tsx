/*
 * Strokes a small funnel inside a View, so that a caller's style and other view props land on the
 * wrapper.
 */
import { View, type ViewProps } from 'react-native';
import { LineDrawing } from '@/platform/views/LineDrawing';
import { colors } from '../../theme';

const FUNNEL = 'M.75 1h10.5L7.4 5.7V11L4.6 9.5V5.7z';

export function FilterIcon(props: ViewProps) {
  return (
    <View {...props}>
      <LineDrawing path={FUNNEL} grid={12} size={12} color={colors.textSoft} lineWidth={1} />
    </View>
  );
}
