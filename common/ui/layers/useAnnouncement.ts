import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Lets phones' screen readers say what has just come up. A browser's goes by the `role`. */
export function useAnnouncement(text: unknown) {
  useEffect(() => {
    if (typeof text !== 'string') return;
    // After what they are saying of her tap. A browser's toolkit lacks this.
    AccessibilityInfo.announceForAccessibilityWithOptions?.(text, { queue: true });
  }, [text]);
}
