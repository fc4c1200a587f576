import { device } from '@/platform/device/device';

/**
 * The side of a window to which all lengths are scaled. On an iPad or a folding iPhone it may be far
 * wider than high, where the width would make everything too large.
 */
export const getScaledSide = ({ width, height }: { width: number; height: number }) =>
  device.os === 'ios' ? Math.min(width, height) : width;
