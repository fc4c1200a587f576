import { rootStores } from '@/stores';
import { FullscreenImageViewer } from './FullscreenImageViewer';
import type { ViewerPhoto } from './ViewerPhoto';

/** Opens the photos full screen, at the one with this index. */
export function showFullscreenImage(index: number, photos: readonly ViewerPhoto[]): void {
  rootStores.modalStore.fadeShow(
    <FullscreenImageViewer initialScrollIndex={index} photos={photos} />,
  );
}
