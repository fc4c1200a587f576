export interface Connectivity {
  /** Tells soon whether the device has a network, and then each change. Returns the remover. */
  watch(listener: (isConnected: boolean) => void): () => void;
}
