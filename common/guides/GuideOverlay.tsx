import { observer } from 'mobx-react';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { rootStores } from '@/stores';
import { colors } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { useInsets } from '../ui/edges/useInsets';
import { useCloseModal } from '../ui/layers/useCloseModal';
import { AppImage } from '../ui/pictures/AppImage';
import { scaleSize } from '../ui/scaleSize';
import { type GuideKind, getGuidePages } from './getGuidePages';

interface Props {
  column: GuideKind;
  /** Runs when the overlay goes, whatever removed it. */
  onFinishedGuide?: () => void;
}

/** A first-use guide for the modal layer: each tap turns a page, the last one closes it. */
export const GuideOverlay = observer(({ column, onFinishedGuide }: Props) => {
  const { userPersonaStore } = rootStores;
  const { top, bottom } = useInsets();
  const [pages] = useState(() =>
    getGuidePages(column, { topInset: top, hasPortrait: !!userPersonaStore.portrait }),
  );
  const [index, setIndex] = useState(0);
  const close = useCloseModal();

  useEffect(() => () => onFinishedGuide?.(), [onFinishedGuide]);

  // Without a page there would be nothing to tap, and no way out of the modal.
  useLayoutEffect(() => {
    if (pages.length === 0) close();
  }, [pages, close]);

  const page = pages[index];
  if (!page) return null;
  const isLast = index === pages.length - 1;

  return (
    <View style={[styles.layer, { paddingBottom: bottom }]}>
      <Touchable
        activeOpacity={0.9}
        aria-label={isLast ? '知道了' : '继续'}
        onPress={() => (isLast ? close() : setIndex(index + 1))}
        style={[styles.page, page.contentStyle ?? styles.fromBottom]}
      >
        <AppImage
          // A reused view would show the last picture in the new place until the next has loaded.
          key={index}
          source={page.image}
          style={page.style ?? { width: scaleSize(375), height: scaleSize(250) }}
          resizeMode="contain"
          useRNImage={page.useNativeImage}
        />
        {page.customComponents}
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: colors.dim },
  page: { flex: 1 },
  fromBottom: { justifyContent: 'flex-end' },
});
