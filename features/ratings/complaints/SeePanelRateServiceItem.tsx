/*
 * Shows the stored complaint about one garment for reading: its issues, description and photos. A
 * press on a photo opens the fullscreen viewer at that photo.
 */
import { StyleSheet, View } from 'react-native';
import { showFullscreenImage } from '@/common/photoViewer/showFullscreenImage';
import { space } from '@/common/theme';
import { TagRow } from '@/common/ui/buttons/TagRow';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { look } from '../parts/look';
import type { RatedItem } from '../records';
import { getItemName } from './getItemName';
import { SheetTitle } from './Sheet';

/** A complaint that the service holds already. */
export function SeePanelRateServiceItem({
  toteProduct,
  hidePanel,
}: {
  toteProduct: RatedItem;
  hidePanel(): void;
}) {
  // Without stored feedback the three fields are undefined, and the panel shows little more than
  // the garment's name.
  const { quality_issues_human_names, question_description, quality_photo_urls } =
    toteProduct.service_feedback ?? {};
  // The thumbnails and the viewer share this array, so a thumbnail's place is also the right
  // starting place in the viewer.
  const photos = (quality_photo_urls ?? []).map((url) => ({ url }));

  // The double negation turns an empty description into false. React Native doesn't allow a bare
  // text, even an empty one, directly inside a View.
  return (
    <View>
      <SheetTitle title="投诉详情" onPress={hidePanel} />
      <View style={styles.body}>
        <Text style={look.text}>{getItemName(toteProduct)}</Text>
        <TagRow isHighlighted texts={quality_issues_human_names} />
        {!!question_description && <Text style={look.text}>{question_description}</Text>}
        <View style={look.wrap}>
          {photos.map(({ url }, place) => (
            <Touchable
              key={place}
              aria-label="查看照片"
              onPress={() => showFullscreenImage(place, photos)}
            >
              <AppImage source={{ uri: url }} qWidth={200} style={styles.photo} />
            </Touchable>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 14, paddingHorizontal: space.medium, paddingBottom: 32 },
  photo: { width: 60, height: 60 },
});
