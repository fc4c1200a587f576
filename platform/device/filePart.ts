import { File } from 'expo-file-system';
import type { FilePart } from './filePart.types';

// The package's browser types lack `bytes`, which fails the browser's type check.
const readBytes = (uri: string) =>
  (new File(uri) as unknown as { bytes(): Promise<Uint8Array> }).bytes();

export const filePart: FilePart = (path, options) => {
  const uri = path.startsWith('/') ? `file://${path}` : path;
  const part = {
    type: options.type ?? 'application/octet-stream',
    name: options.name ?? uri.slice(uri.lastIndexOf('/') + 1),
    // Expo's `fetch` refuses React Native's `{ uri }` parts: it asks a part for its bytes.
    bytes: () => readBytes(uri),
  };
  return part as unknown as Blob;
};
