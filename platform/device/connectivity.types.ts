export interface Connectivity {
  /**
   * Tells soon whether the device has a network, and then each change, also to another one. The same may
   * be told again: a dead spot need not change anything. Returns the remover.
   */
  watch(listener: (isConnected: boolean) => void): () => void;
}
