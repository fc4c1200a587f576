import { standIns } from '../sdk/standIns';
import type { Album } from './album.types';

function download(uri: string) {
  Object.assign(document.createElement('a'), { href: uri, download: 'mivora.png' }).click();
}

/** A browser's album is its downloads folder. */
export const album: Album = {
  savePhoto: (uri) =>
    standIns.answer({ sdk: 'album', method: 'savePhoto', args: [uri] }, () => download(uri)),
};
