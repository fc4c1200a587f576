import { SERVICE_TYPES } from '@/api';
import { logFailure } from '@/api/failures';
import { timeToFinish } from '@/platform/device/timeToFinish';
import { ask } from '../requests/ask';
import { Poll } from '../requests/Poll';
import { uploadImageFile } from './uploadImageFile';

const RETRY_AFTER_MS = 3000;

/** Side by side, several large photos on a weak line would each run into the time limit. */
const MOST_AT_ONCE = 2;
let underWay = 0;
const waiting: (() => void)[] = [];

async function inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
  if (underWay < MOST_AT_ONCE) underWay += 1;
  else await new Promise<void>((resolve) => waiting.push(resolve));
  try {
    return await job();
  } finally {
    const startNext = waiting.shift();
    if (startNext) startNext();
    else underWay -= 1;
  }
}

async function upload(path: string, request: AbortController): Promise<string> {
  const { upload_token: ticket } = await ask(SERVICE_TYPES.uploadImageToken.UPLOAD_IMAGE_TOKEN, {});
  const { upload_host, upload_token, bucket_url } = ticket ?? {};
  if (!upload_host || !upload_token || !bucket_url) throw '获取上传凭证失败';
  const answer = await inTurn(async () => {
    // Its turn may have come too late.
    if (request.signal.aborted) return null;
    return uploadImageFile(path, upload_host, upload_token, {}, request);
  }).catch(logFailure);
  if (!answer?.key) throw 'No key';
  return `${bucket_url}/${answer.key}`;
}

/**
 * Uploads one local file, and tries again after each failure, without a message: its tile keeps its
 * spinner. The returned function ends that: nothing is sent or reported any more.
 */
export function uploadUntilDone(path: string, onDone: (address: string) => void): () => void {
  const poll = new Poll();
  let request = new AbortController();
  poll.start({
    ask() {
      request = new AbortController();
      return timeToFinish(upload(path, request));
    },
    waitMs: RETRY_AFTER_MS,
    onAnswer(address) {
      onDone(address);
      return 'done';
    },
  });
  return () => {
    poll.stop();
    request.abort();
  };
}
