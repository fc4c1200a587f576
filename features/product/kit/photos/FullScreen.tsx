/*
 * Shows catalogue and detail photos in one zoomable pager, with a button for each group at the
 * foot. The single state is `page`, an index into the joined list; group and position are derived
 * from it on each render. Swiping and the buttons both set `page`, so the buttons, the counter and
 * the description stay in step with the photo.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { ViewerPhoto } from '@/common/photoViewer/ViewerPhoto';
import { ZoomablePager } from '@/common/photoViewer/ZoomablePager';
import type { CataloguePhoto, DetailPhoto } from '@/common/products/ProductDetail';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { BottomBar } from '@/common/ui/edges/BottomBar';
import { useCloseModal } from '@/common/ui/layers/useCloseModal';
import { Text } from '@/common/ui/text/Text';
import { describeDetailPhoto, getViewerPage, getViewerPlace, type PhotoGroup } from './photoRules';

interface Props {
  photos: readonly CataloguePhoto[];
  details: readonly DetailPhoto[];
  /** The group on which it opens. */
  buttonIndex: PhotoGroup;
  /** The position within that group. */
  initialScrollIndex: number;
}

export const reportDetailPhotoVisit = () =>
  AnalyticsTracker.onEvent({ id: 'visit_product_detail_photos' });

/**
 * Catalogue photos must come first, as `getViewerPage` counts the details from `photos.length`:
 * with five photos the first detail is page 5. The giant picture is a placeholder just where a
 * zoom picture exists; otherwise it may be the main picture itself.
 */
const toPages = ({ photos, details }: Props): ViewerPhoto[] => [
  ...photos.map(({ zoom_url, giant_url, medium_url }) => ({
    url: zoom_url || giant_url || medium_url,
    placeholderUrl: zoom_url && giant_url,
    aspectRatio: 2 / 3,
  })),
  ...details.map(({ image }) => ({ url: image, aspectRatio: 1 })),
];

/** For the modal layer: a product's catalogue photos, followed by its detail photos. */
export function FullScreen(props: Props) {
  const { photos, details } = props;
  const close = useCloseModal();
  // Built on the first render and kept, so the pager gets the same array each time the page
  // changes.
  const [pages] = useState(() => toPages(props));
  const [page, setPage] = useState(
    getViewerPage(props.buttonIndex, props.initialScrollIndex, photos.length),
  );
  const { group, position } = getViewerPlace(page, photos.length);
  // Asked for group 1 alone, since in group 0 `position` counts catalogue photos and would pick an
  // unrelated detail.
  const description = group === 1 && describeDetailPhoto(details[position]);

  function choose(chosen: PhotoGroup) {
    // A tap on the current group's button leaves her at the photo she is looking at; going on
    // would throw her back to its first one.
    if (chosen === group) return;
    setPage(getViewerPage(chosen, 0, photos.length));
    // Sent when the button takes her to the details. Swiping there goes through `setPage` directly
    // and reports nothing here.
    if (chosen === 1) reportDetailPhotoVisit();
  }

  // The current group also shows where she is. Positions count from 0, so the third of five photos
  // reads "商品图 3/5".
  const button = (own: PhotoGroup, title: string, count: number) => (
    <Touchable style={[styles.button, own === group && styles.chosen]} onPress={() => choose(own)}>
      <Text style={[styles.title, own === group && styles.chosenTitle]}>
        {own === group ? `${title} ${position + 1}/${count}` : title}
      </Text>
    </Touchable>
  );

  return (
    <ZoomablePager photos={pages} photoIndex={page} updateCurrentIndex={setPage} back={close}>
      <BottomBar style={[styles.foot, group === 1 && styles.shaded]}>
        {!!description && <Text style={styles.description}>{description}</Text>}
        <View style={styles.buttons}>
          {button(0, '商品图', photos.length)}
          {details.length > 0 && button(1, '细节图', details.length)}
        </View>
      </BottomBar>
    </ZoomablePager>
  );
}

/**
 * The foot lies over the photo. With `box-none` its own area lets touches through to what is
 * beneath, while the buttons in it still take them.
 */
const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: space.medium,
    gap: space.medium,
    pointerEvents: 'box-none',
  },
  shaded: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  description: {
    fontSize: fontSize.body,
    lineHeight: 22,
    color: colors.white,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', alignSelf: 'center', gap: 12 },
  button: {
    minWidth: 96,
    height: 32,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#333',
    backgroundColor: '#000',
  },
  chosen: { borderColor: colors.line, backgroundColor: colors.line },
  title: { fontSize: fontSize.small, color: colors.textFaint },
  chosenTitle: { color: colors.text },
});
