import { use, useEffect, useState } from 'react';
import { LayoutAnimation, View, type ViewProps } from 'react-native';
import { keyboard } from '@/platform/device/keyboard';
import { EdgesTaken, TakenContext } from './EdgesTaken';

interface Props extends ViewProps {
  /** They make that room themselves. */
  isLeftToChildren?: boolean;
}

/**
 * Keeps its children above the keyboard, for which no phone shrinks the window. It must be the
 * lowest view of its screen or panel: a form's `BottomBar` goes inside, after the `FormScrollView`.
 */
export function AboveKeyboard({ isLeftToChildren, style, children, ...props }: Props) {
  const height = useKeyboardHeight();
  const covered = isLeftToChildren ? 0 : Math.max(0, height - use(TakenContext).bottom);
  return (
    // A margin, so that children with an absolute position rise too.
    <View {...props} style={[style, { marginBottom: covered }]}>
      <EdgesTaken bottom={covered}>{children}</EdgesTaken>
    </View>
  );
}

function useKeyboardHeight() {
  const [height, setHeight] = useState(keyboard.getHeight);

  useEffect(() => {
    // "Did" as well, for a view that appears while the keyboard moves.
    const removers = (['WillShow', 'DidShow', 'WillHide', 'DidHide'] as const).map((event) =>
      keyboard.listen(event, ({ height, duration }) => {
        if (event.startsWith('Will') && duration > 0) {
          LayoutAnimation.configureNext({ duration, update: { type: 'keyboard' } });
        }
        setHeight(height);
      }),
    );
    return () => {
      for (const remove of removers) remove();
    };
  }, []);

  return height;
}
