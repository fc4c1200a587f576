import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { colors } from '../theme';
import { Touchable } from '../ui/buttons/Touchable';
import { AppImage } from '../ui/pictures/AppImage';
import { Text } from '../ui/text/Text';
import { AppendPhotoButton } from './AppendPhotoButton';
import type { Photo } from './Photo';
import { pickPhotos } from './pickPhotos';

interface Props {
  maxLength?: number;
  currentCount?: number;
  /** Gets the newly picked photos only, and never none. */
  updatePhotos: (photos: Photo[]) => void;
  showLoading?: (isLoading: boolean) => void;
  /** The small look with a counter, as on the complaint screen. */
  isQuality?: boolean;
}

/** The add tile that opens the device's picker. */
export function ImagePickerButton({
  maxLength = 3,
  currentCount = 0,
  updatePhotos,
  showLoading,
  isQuality,
}: Props) {
  // Until the first pick is handed over, a second one would count from the same `currentCount`.
  const isPicking = useRef(false);

  async function pick() {
    const limit = maxLength - currentCount;
    if (limit < 1 || isPicking.current) return;
    isPicking.current = true;
    const picking = pickPhotos(limit);
    showLoading?.(true);
    AnalyticsTracker.onEvent({ id: 'photos_upload_click', label: '发表晒单页面点上传图片' });

    const photos = await picking;
    isPicking.current = false;
    if (photos.length > 0) updatePhotos(photos);
    showLoading?.(false);
  }

  if (!isQuality) return <AppendPhotoButton onPress={pick} />;
  return (
    <Touchable aria-label="添加照片" style={styles.small} onPress={pick}>
      <AppImage
        source={require('@/assets/images/photos/add_photo_small.svg')}
        style={StyleSheet.absoluteFill}
      />
      <Text style={styles.counter}>{`${currentCount + 1}/${maxLength}`}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  small: { width: 60, height: 60, alignItems: 'center', justifyContent: 'flex-end' },
  counter: { marginBottom: 9, fontSize: 10, lineHeight: 12, color: colors.textFaint },
});
