/*
 * Holds a page's content back behind a quote, then brings it in. The content is mounted from the
 * start, but hidden and closed to touches until the quote has been read and `isReady` holds.
 * Whether it was read is remembered while the component is mounted, so coming back to the page
 * doesn't replay it.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { fadeTo } from '@/common/ui/motion/fadeTo';
import { unseen } from '@/platform/views/unseen';
import { PersonaQuoteView, type Quote } from './PersonaQuoteView';

type Props = PropsWithChildren<{
  quote: Quote;
  isInView: boolean;
  /** The content rises into its place instead of fading in. */
  rises?: boolean;
  /** Until then the quote stays. */
  isReady?: boolean;
}>;

/** A page that opens with a quote when she first comes to it. */
export function AfterQuote({ quote, isInView, rises, isReady = true, children }: Props) {
  const [isRead, setIsRead] = useState(false);
  const [entrance] = useState(() => new Animated.Value(0));
  // A quote that finishes early stays up until the content is ready.
  const isOpen = isRead && isReady;
  useEffect(() => {
    if (isOpen) fadeTo(entrance, 1, rises ? 500 : 900);
  }, [isOpen, entrance, rises]);
  // Halfway through, the content is 50 points below its place at an opacity of 0.125; most of the
  // fading comes in the last fifth.
  const rising = {
    opacity: entrance.interpolate({ inputRange: [0, 0.8, 1], outputRange: [0, 0.2, 1] }),
    transform: [
      { translateY: entrance.interpolate({ inputRange: [0, 1], outputRange: [100, 0] }) },
    ],
  };

  return (
    <>
      <Animated.View
        aria-hidden={!isOpen}
        style={[
          styles.content,
          rises ? rising : { opacity: entrance },
          !isOpen && [styles.waiting, unseen],
        ]}
      >
        {children}
      </Animated.View>
      {isInView && !isOpen && <PersonaQuoteView {...quote} onComplete={() => setIsRead(true)} />}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  waiting: { pointerEvents: 'none' },
});
