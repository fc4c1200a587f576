/*
 * Fades a navigation bar in as the page scrolls and switches the colours of its back button and
 * status bar to match. The bar follows the animated scroll value directly, while two booleans
 * derived from the same offset drive the parts that switch at once.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLightStatusBar } from '@/common/navigation/useLightStatusBar';
import { type ListScroll, useScrollListener } from '@/common/paging/useListScroll';
import { FadingNavigationBar } from '@/common/products/banner/FadingNavigationBar';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { touchSlop } from '@/platform/gestures/touchSlop';

/**
 * Scroll offsets where the fade starts and ends. The same pair sets the switches below, so bar and
 * colours stay in step.
 */
const FADE = [112.5, 150] as const;

/** Light over the banner, dark on its own white ground. */
export function BenefitHeader({ scroll, goBack }: { scroll: ListScroll; goBack(): void }) {
  const [isClear, setIsClear] = useState(true);
  const [isOpaque, setIsOpaque] = useState(false);
  // At 100 the bar is clear; at 120 it is neither clear nor opaque, so the status bar has changed
  // but the arrow is still white on its shade; at 150 the arrow turns dark and loses the shade.
  // Setting an unchanged boolean causes no further updates, so scrolling within one range is
  // cheap.
  useScrollListener(scroll, (offset) => {
    setIsClear(offset < FADE[0]);
    setIsOpaque(offset >= FADE[1]);
  });

  useLightStatusBar(isClear);

  return (
    <FadingNavigationBar
      title="福利中心"
      scrollY={scroll.value}
      fadeBetween={FADE}
      leftBarButtonItem={
        <Touchable
          aria-label="返回按钮"
          {...touchSlop(6)}
          style={[styles.back, !isOpaque && styles.shaded]}
          onPress={goBack}
        >
          <Icon name="chevron-left" size={16} color={isOpaque ? colors.text : colors.white} />
        </Touchable>
      }
    />
  );
}

const styles = StyleSheet.create({
  back: {
    width: 32,
    height: 32,
    marginLeft: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
  },
  shaded: { backgroundColor: 'rgba(0, 0, 0, 0.25)' },
});
