/*
 * Turns a picked photo's address back into its file, under another name or type where the options
 * give one.
 */
import type { FilePart } from './filePart.types';
import { imagePicker } from './imagePicker';

export const filePart: FilePart = (uri, { type, name }) => {
  const file = imagePicker.getFile(uri);
  if (!file) throw new Error('A browser can upload only the files that were picked in this page');
  return new File([file], name ?? file.name, { type: type ?? file.type });
};
