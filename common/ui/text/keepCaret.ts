/** Phones keep the caret in its place, counted from the end, when a field's text is set anew. */
export const keepCaret = undefined;
