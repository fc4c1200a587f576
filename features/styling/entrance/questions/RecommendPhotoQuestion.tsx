/*
 * Lets her answer a question with photos, in a row that always has `MOST_PHOTOS` places: first the
 * photos, then buttons to add more. Picked photos go into the shared answers, which begin the
 * uploads and cause the redrawing. Deleting goes the same way.
 */
import range from 'lodash/range';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { AppendPhotoButton } from '@/common/photos/AppendPhotoButton';
import { ImageView } from '@/common/photos/ImageView';
import { pickPhotos } from '@/common/photos/pickPhotos';
import { useSender } from '@/common/requests/useSender';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { touchSlop } from '@/platform/gestures/touchSlop';
import type { QuestionProps } from './QuestionnaireAnswers';
import { MOST_PHOTOS } from './questionRules';

export const RecommendPhotoQuestion = observer(({ question, answers }: QuestionProps) => {
  const photos = answers.photosOf(question);
  const picker = useSender();

  function pick() {
    // Only as many as there are free places: with one photo listed, two more may be picked.
    const limit = MOST_PHOTOS - photos.length;
    picker.send<{ uri: string }[]>((answer, fail) => pickPhotos(limit).then(answer, fail), {
      onAnswer(picked) {
        // The answer may come late, so nothing is added unless the sender is still open. Each
        // photo gets a fresh object with just its `uri`, and `addPhoto` passes over one that is
        // listed already.
        if (picker.isOpen) for (const { uri } of picked) answers.addPhoto(question, { uri });
      },
    });
  }

  return (
    <View style={styles.row}>
      {photos.map((photo, index) => (
        <View key={photo.uri}>
          <ImageView image={photo} images={photos} index={index} style={styles.tile} />
          <Touchable
            aria-label={`删除第${index + 1}张照片`}
            style={styles.delete}
            onPress={() => answers.deletePhoto(question, photo)}
            {...touchSlop(8)}
          >
            <Icon name="close" size={14} color={colors.white} />
          </Touchable>
        </View>
      ))}
      {range(photos.length, MOST_PHOTOS).map((place) => (
        <AppendPhotoButton key={place} itemStyle={styles.tile} onPress={pick} />
      ))}
    </View>
  );
});

/**
 * The photos and the add buttons share `tile`, so the row keeps its layout as one takes the place
 * of the other.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  tile: { width: 90, height: 120, marginRight: 0, marginBottom: 0 },
  delete: {
    position: 'absolute',
    top: 3,
    right: 3,
    width: 21,
    height: 21,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: colors.dim,
  },
});
