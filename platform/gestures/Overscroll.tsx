import type { OverscrollProps } from './Overscroll.types';

// Where a phone's lists bounce, they report the negative offsets themselves.
export const Overscroll = ({ children }: OverscrollProps) => children;
