/*
 * Draws the bar over the product page and, for some customers, a bubble about sharing. The scroll
 * position reaches it in two ways: the animated value drives the fade, while a listener turns the
 * offset into a flag that decides whether touches pass through to the photos. Sharing opens a
 * panel with the product as known at the tap.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { type ListScroll, useScrollListener } from '@/common/paging/useListScroll';
import { FadingNavigationBar } from '@/common/products/banner/FadingNavigationBar';
import { hasPermission } from '@/common/share/hasPermission';
import { BarButtonItem } from '@/common/ui/buttons/BarButtonItem';
import { scaleSize } from '@/common/ui/scaleSize';
import { rootStores } from '@/stores';
import { ProductShare } from './share/ProductShare';
import { ShareRewardBubble } from './share/ShareRewardBubble';
import type { PageProps } from './useProductPage';

export const HEADER_OPAQUE_FROM = scaleSize(480);
/**
 * The fade takes the last quarter of the way: if HEADER_OPAQUE_FROM were 480, it would run from
 * 360 to 480.
 */
const FADE = [0.75 * HEADER_OPAQUE_FROM, HEADER_OPAQUE_FROM] as const;

/** Floats over the page: back and share at all times, the title once the photos have left. */
export const PageHeader = observer(
  ({ page, route, scroll }: PageProps & { scroll: ListScroll }) => {
    const { panelStore, salesmanStore } = rootStores;
    // Asked once per mount, as the function itself is the initial state; a later change isn't
    // noticed.
    const [mayRefer] = useState(hasPermission);
    const [isClear, setIsClear] = useState(true);
    // The flag changes only where the offset crosses FADE[0], so the other scroll events set the
    // value it already has and cost next to nothing.
    useScrollListener(scroll, (offset) => setIsClear(offset <= FADE[0]));

    const canShare = !page.isMall && !page.isVirtual;
    const share = () => panelStore.show(<ProductShare product={page.shown} route={route} />);

    return (
      <>
        <FadingNavigationBar
          scrollY={scroll.value}
          fadeBetween={FADE}
          title={page.shown.title}
          hasBottomLine
          letsTouchesThrough={isClear}
          rightBarButtonItem={canShare && <BarButtonItem buttonType="share" onPress={share} />}
        />
        {canShare && mayRefer && !salesmanStore.salesman && <ShareRewardBubble />}
      </>
    );
  },
);
