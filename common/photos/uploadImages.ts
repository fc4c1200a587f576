import { SERVICE_TYPES } from '@/api';
import { callSafely, logFailure } from '@/api/failures';
import type { RestFailure } from '@/api/gateway';
import { ask } from '../requests/ask';
import { uploadImageFile } from './uploadImageFile';

/** The gateway's message when no token came, else what a file's upload failed with. */
type UploadFailure = string | RestFailure | undefined;

/**
 * Uploads local files side by side and hands over their published addresses, in the order in which
 * they finished. `onFailure` runs once for each file that fails; nothing is tried again.
 */
export function uploadImages(
  paths: readonly string[],
  onSuccess: (addresses: string[]) => void,
  onFailure?: (failure: UploadFailure) => void,
): void {
  // The caller may edit its list while the token is on its way.
  const files = [...paths];
  if (files.length === 0) {
    onSuccess([]);
    return;
  }

  const addresses: string[] = [];
  const collect = (address: string) => {
    if (addresses.push(address) === files.length) callSafely(() => onSuccess(addresses));
  };
  const fail = (failure: UploadFailure) => {
    logFailure(failure);
    callSafely(() => onFailure?.(failure));
  };

  ask(SERVICE_TYPES.uploadImageToken.UPLOAD_IMAGE_TOKEN, {}).then((data) => {
    const { upload_host, upload_token, bucket_url } = data.upload_token ?? {};
    if (!upload_host || !upload_token || !bucket_url) return fail('获取上传凭证失败');
    for (const path of files) {
      uploadImageFile(path, upload_host, upload_token).then((answer) => {
        if (answer?.key) collect(`${bucket_url}/${answer.key}`);
        else fail(new Error('The upload host named no key'));
      }, fail);
    }
  }, onFailure);
}
