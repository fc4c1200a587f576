export interface Position {
  /** In degrees. */
  coords: { latitude: number; longitude: number };
}

export interface Geolocation {
  /** Asks for the permission where needed. Rejects with a `PositionFailure`. */
  getCurrentPosition(): Promise<Position>;
}
