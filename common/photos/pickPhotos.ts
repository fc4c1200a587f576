import compact from 'lodash/compact';
import { imagePicker } from '@/platform/device/imagePicker';
import type { PickedPhoto } from '@/platform/device/imagePicker.types';
import { rootStores } from '@/stores';

/** Opens the device's picker. She is told of photos that can't be read or were too many. */
export async function pickPhotos(limit: number): Promise<PickedPhoto[]> {
  const tell = (text: string) => rootStores.appStore.showToastWithOpacity(text);
  try {
    const picked = await imagePicker.pickPhotos(limit);
    const photos = compact(picked.photos);
    const lost = picked.photos.length - photos.length;
    const news = [
      lost > 0 && `有${lost}张照片无法读取`,
      picked.surplus > 0 && `只能再选${limit}张，多出的${picked.surplus}张没有添加`,
    ];
    if (news.some(Boolean)) tell(compact(news).join('；'));
    return photos;
  } catch {
    // The system's picker hands over nothing when it fails at one of them, and doesn't say at which.
    tell('有照片无法读取，请换几张再试');
    return [];
  }
}
