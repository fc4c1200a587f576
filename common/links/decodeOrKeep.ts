/** Undoes the percent escapes of a link's parameter. One with a broken escape stays as it is. */
export function decodeOrKeep(text: string) {
  try {
    return decodeURI(text);
  } catch {
    return text;
  }
}
