import { Platform } from 'react-native';
import type { Album } from './album.types';

export const album: Album = {
  async savePhoto(uri) {
    // The package throws while it loads when the shell lacks its native side; this way the call fails.
    const library = require('expo-media-library') as typeof import('expo-media-library');
    // Only to add, not to read. On Android the caller asks, through `permissions`.
    if (Platform.OS === 'ios') await library.requestPermissionsAsync(true);
    await library.Asset.create(uri);
  },
};
