import compact from 'lodash/compact';
import { imagePicker } from '@/platform/device/imagePicker';
import type { PickedPhoto } from '@/platform/device/imagePicker.types';
import { rootStores } from '@/stores';

/** Opens the device's picker. She is told of photos that can't be read, and gets the others. */
export async function pickPhotos(limit: number): Promise<PickedPhoto[]> {
  const tell = (text: string) => rootStores.appStore.showToastWithOpacity(text);
  try {
    const picked = await imagePicker.pickPhotos(limit);
    const photos = compact(picked);
    const lost = picked.length - photos.length;
    if (lost > 0) tell(`有${lost}张照片无法读取`);
    return photos;
  } catch {
    // The system's picker hands over nothing when it fails at one of them, and doesn't say at which.
    tell('有照片无法读取，请换几张再试');
    return [];
  }
}
