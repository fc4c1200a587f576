import type { TextInputChangeEvent } from 'react-native';

/** A browser moves the caret to the end of a text that is set anew. Here it stays in its place, as on phones. */
export function keepCaret({ target }: TextInputChangeEvent) {
  const input = target as unknown as HTMLInputElement;
  const fromEnd = input.value.length - (input.selectionEnd ?? input.value.length);
  queueMicrotask(() => {
    const caret = Math.max(0, input.value.length - fromEnd);
    input.setSelectionRange(caret, caret);
  });
}
