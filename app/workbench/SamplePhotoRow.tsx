/*
 * Holds the photos of a sample row and shows them with a button to pick more. A picked photo joins
 * the row at once and is uploaded on its own, and its address is filled in when the upload
 * succeeds. Each result adds a line to the log below the row.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImagePickerButton } from '@/common/photos/ImagePickerButton';
import type { Photo } from '@/common/photos/Photo';
import { PhotoCollection } from '@/common/photos/PhotoCollection';
import { uploadImages } from '@/common/photos/uploadImages';
import { Text } from '@/common/ui/text/Text';

export interface SamplePhotoRowProps {
  maxLength?: number;
  isQuality?: boolean;
}

/** The workbench's owner of a photo row. It lists how each upload ended. */
export function SamplePhotoRow({ maxLength = 3, isQuality }: SamplePhotoRowProps) {
  const [photos, setPhotos] = useState<Photo[]>([]);
  const [outcomes, setOutcomes] = useState<string[]>([]);
  // Builds on the latest list, as several uploads may end before the next render. An upload that
  // succeeds without an address leaves an empty line.
  const note = (outcome = '') => setOutcomes((earlier) => [...earlier, outcome]);

  function add(photo: Photo) {
    setPhotos((row) => [...row, photo]);
    uploadImages(
      [photo.uri],
      ([upload_url]) => {
        // Finds the photo by identity, not by its uri, so picking one picture twice keeps two
        // entries apart. If it was deleted meanwhile, nothing matches and it doesn't come back.
        setPhotos((row) => row.map((each) => (each === photo ? { ...photo, upload_url } : each)));
        note(upload_url);
      },
      () => note('上传失败'),
    );
  }

  return (
    <View style={styles.panel}>
      <PhotoCollection
        array={photos}
        maxLength={maxLength}
        itemStyle={isQuality ? styles.smallTile : styles.tile}
        deleteTheCollectionItem={(photo) => setPhotos(photos.filter((each) => each !== photo))}
        appendComponent={
          <ImagePickerButton
            maxLength={maxLength}
            currentCount={photos.length}
            isQuality={isQuality}
            updatePhotos={(picked) => picked.forEach(add)}
          />
        }
      />
      <Text role="log">{outcomes.join('\n')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 16 },
  tile: { width: 90, height: 120, borderRadius: 4 },
  smallTile: { width: 60, height: 60, borderRadius: 3 },
});
