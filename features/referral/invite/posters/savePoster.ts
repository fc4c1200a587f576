/*
 * Saves a captured poster to the photo album and tells the customer how it went. Storage
 * permission is requested first, then the capture runs, and its callback does the saving.
 */
import { album } from '@/platform/device/album';
import { permissions } from '@/platform/device/permissions';
import { RNMivoraIntent } from '@/platform/sdk/RNMivoraIntent';
import { rootStores } from '@/stores';
import { showConfirmation } from '../../parts/showConfirmation';

/**
 * The returned promise does not wait for the saving; success and failure are reported on screen
 * instead.
 */
export async function savePoster(capture: (onCaptured: (path: string) => void) => void) {
  // Whatever she answers: the album tells whether it was enough.
  await permissions.requestStorage().catch(() => {});
  // Any failure to save leads to the dialog that offers the permission settings.
  capture((path) =>
    album.savePhoto(path).then(
      () => rootStores.appStore.showToastWithOpacity('保存成功'),
      () =>
        showConfirmation({ message: '去开启存储权限' }, '设置', () =>
          RNMivoraIntent.gotoPermissionSetting(),
        ),
    ),
  );
}
