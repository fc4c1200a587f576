import { Platform } from 'react-native';

/**
 * Style of a content that she can pull down. On an iPhone the room below a short one would belong to
 * nobody, and a pull that starts there do nothing.
 */
export const pullable = Platform.select({ ios: { flexGrow: 1 } as const, default: {} });
