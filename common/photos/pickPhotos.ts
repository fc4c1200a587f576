import compact from 'lodash/compact';
import { imagePicker } from '@/platform/device/imagePicker';
import type { PickedPhoto, PickOptions } from '@/platform/device/imagePicker.types';
import { rootStores } from '@/stores';

/** Opens the device's picker. She is told of photos that can't be read, and gets the others. */
export async function pickPhotos(options: PickOptions): Promise<PickedPhoto[]> {
  // A failed pick ends like a cancelled one.
  const picked = await imagePicker.pickPhotos(options).catch(() => []);
  const photos = compact(picked);
  const lost = picked.length - photos.length;
  if (lost > 0) rootStores.appStore.showToastWithOpacity(`有${lost}张照片无法读取`);
  return photos;
}
