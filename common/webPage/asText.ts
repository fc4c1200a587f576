/** For what comes from a page or a push, which may hold anything where a text belongs. */
export const asText = (value: unknown) => (typeof value === 'string' && value) || undefined;
