export type AppStatus = 'active' | 'inactive' | 'background';

export interface AppState {
  current(): AppStatus;
  /** Tells each change. Gives back the remover. */
  listen(listener: (status: AppStatus) => void): () => void;
}
