/*
 * Shows the draft's photos as tiles with a picker button, and sends them on to the tagging screen.
 * Newly picked photos enter the draft first, so their uploads start while she tags; tapping a tile
 * opens the photos already held. The stickers return through the draft's own updateStickers, and
 * the tiles redraw because draft.photos is observable.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { ImagePickerButton } from '@/common/photos/ImagePickerButton';
import { PhotoCollection } from '@/common/photos/PhotoCollection';
import { colors, radius, space } from '@/common/theme';
import { GuideBubble } from '@/common/ui/layers/GuideBubble';
import { rootStores } from '@/stores';
import type { DraftPhoto } from '../DraftPhoto';
import type { PostSubject } from '../postRules';
import { Confirmation } from './Confirmation';
import type { PostDraft } from './PostDraft';

interface Props {
  draft: PostDraft;
  subject: PostSubject;
  limit: number;
  showLoading?(isPicking: boolean): void;
}

/** The photos of the form. Each goes through the tagging screen. */
export const PhotosContainer = observer(({ draft, subject, limit, showLoading }: Props) => {
  const navigation = useNavigation();
  const { guideStore, modalStore } = rootStores;
  // updateStickers can be passed on loose because PostDraft binds its methods.
  const { photos, updateStickers } = draft;

  function add(picked: DraftPhoto[]) {
    const added = draft.addPhotos(picked);
    // With a and b in the draft, picking b and c gives only c; picking b alone gives nothing to
    // tag, so she stays here.
    if (added.length === 0) return;
    navigation.navigate('TaggingCustomerPhotos', {
      ...subject,
      photos: added,
      updateStickers,
      // Takes out just this batch and cancels its uploads; photos from before stay.
      renounceTagging: () => draft.removePhotos(added),
    });
  }

  function tagAgain(index: number) {
    // Hides the bubble below, whether she tapped a tile or the bubble itself.
    guideStore.photosTaggingBubble = true;
    // Without renounceTagging, so leaving that screen asks nothing and the photos stay in the
    // draft.
    navigation.navigate('TaggingCustomerPhotos', { ...subject, photos, index, updateStickers });
  }

  return (
    <View style={styles.photos}>
      <PhotoCollection
        array={photos}
        maxLength={limit}
        itemStyle={styles.tile}
        appendComponent={
          <ImagePickerButton
            maxLength={limit}
            currentCount={photos.length}
            updatePhotos={add}
            showLoading={showLoading}
          />
        }
        deleteTheCollectionItem={(photo) =>
          modalStore.show(
            <Confirmation message="确认删除该照片" onConfirm={() => draft.removePhoto(photo)} />,
          )
        }
        onClickCollectionItem={(_photo, index) => tagAgain(index)}
      />
      {!guideStore.photosTaggingBubble && photos.length > 0 && (
        <GuideBubble
          text="点击图片可重新编辑"
          size={12}
          hiddenClose
          style={styles.bubble}
          onPress={() => tagAgain(0)}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  photos: { zIndex: 1, paddingTop: space.medium, paddingLeft: space.medium },
  tile: { width: 90, height: 120, borderRadius: radius.medium, backgroundColor: colors.wash },
  bubble: { position: 'absolute', top: 92, left: space.medium },
});
