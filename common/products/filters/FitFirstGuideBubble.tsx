import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { rootStores } from '@/stores';
import { GuideBubble } from '../../ui/layers/GuideBubble';
import { useLoop } from '../../ui/motion/useLoop';

interface Props {
  style?: StyleProp<ViewStyle>;
  arrowStyle?: StyleProp<ViewStyle>;
}

const CYCLE_MS = 1600;
const DROP = 15;

// Sampled, because the phones' own animation driver takes no easing in an interpolation.
const STEPS = Array.from({ length: 17 }, (_, step) => step / 16);
const BOB = {
  inputRange: STEPS,
  outputRange: STEPS.map((time) => DROP * Easing.inOut(Easing.sin)(1 - Math.abs(1 - 2 * time))),
};

/** Points at the fit-first switch: in one list for each run of the app, until she has answered. */
export const FitFirstGuideBubble = observer((props: Props) => {
  const { guideStore } = rootStores;
  const [isFirst] = useState(() => !guideStore.fitFirstBubblePlaying);

  useEffect(() => {
    guideStore.fitFirstBubblePlaying = true;
  }, [guideStore]);

  const dismiss = () => {
    guideStore.fitFirstBubbleGuide = true;
  };
  if (!isFirst || guideStore.fitFirstBubbleGuide) return null;
  return <BobbingBubble {...props} onPress={dismiss} />;
});

function BobbingBubble({ style, arrowStyle, onPress }: Props & { onPress: () => void }) {
  const translateY = useLoop(CYCLE_MS).interpolate(BOB);
  return (
    <Animated.View style={[style, { transform: [{ translateY }] }]}>
      <GuideBubble
        text="为你优先展示合身商品"
        backgroundColor="rgb(241,101,138)"
        arrowStyle={arrowStyle}
        onPress={onPress}
      />
    </Animated.View>
  );
}
