/** On a phone the native shell starts the root component, and the navigator hears the back key. */
export function startInHost(_rootComponent: string) {}
