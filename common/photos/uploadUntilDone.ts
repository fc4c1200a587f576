import { SERVICE_TYPES } from '@/api';
import { logFailure } from '@/api/failures';
import { ask } from '../requests/ask';
import { Poll } from '../requests/Poll';
import { uploadImageFile } from './uploadImageFile';

const RETRY_AFTER_MS = 3000;

async function upload(path: string): Promise<string> {
  const { upload_token: ticket } = await ask(SERVICE_TYPES.uploadImageToken.UPLOAD_IMAGE_TOKEN, {});
  const { upload_host, upload_token, bucket_url } = ticket ?? {};
  if (!upload_host || !upload_token || !bucket_url) throw '获取上传凭证失败';
  const answer = await uploadImageFile(path, upload_host, upload_token).catch(logFailure);
  if (!answer?.key) throw 'No key';
  return `${bucket_url}/${answer.key}`;
}

/**
 * Uploads one local file, and tries again after each failure, without a message: its tile keeps its
 * spinner. The returned function ends that: nothing is sent or reported any more.
 */
export function uploadUntilDone(path: string, onDone: (address: string) => void): () => void {
  const poll = new Poll();
  poll.start({
    ask: () => upload(path),
    waitMs: RETRY_AFTER_MS,
    onAnswer(address) {
      onDone(address);
      return 'done';
    },
  });
  return () => poll.stop();
}
