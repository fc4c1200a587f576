/** A browser's storage answers before anything is painted: the picture would only cost time. */
export const LaunchScreen = () => null;
