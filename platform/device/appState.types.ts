export type AppStatus = 'active' | 'inactive' | 'background';

export interface AppState {
  current(): AppStatus;
  /** Tells each change. Returns the remover. */
  listen(listener: (status: AppStatus) => void): () => void;
}
