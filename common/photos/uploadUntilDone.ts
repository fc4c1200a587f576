import { uploadImages } from './uploadImages';

const RETRY_AFTER_MS = 3000;

/**
 * Uploads one local file, and tries again after each failure, without a message: its tile keeps its
 * spinner. The returned function ends that: nothing is sent or reported any more.
 */
export function uploadUntilDone(path: string, onDone: (address: string) => void): () => void {
  let isCancelled = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function upload() {
    uploadImages(
      [path],
      ([address]) => address && !isCancelled && onDone(address),
      () => {
        if (!isCancelled) timer = setTimeout(upload, RETRY_AFTER_MS);
      },
    );
  }

  upload();
  return () => {
    isCancelled = true;
    clearTimeout(timer);
  };
}
