/*
 * Gives a browser two abilities of a phone's text: cutting a line at its head, and shrinking it to
 * fit.
 */
import { type Ref, useLayoutEffect, useRef } from 'react';
import { Text as PlainText, type TextProps } from 'react-native';

type Props = TextProps & { ref?: Ref<PlainText> };

export function Text({ adjustsFontSizeToFit, ellipsizeMode, ...props }: Props) {
  // Comes first, so a text cut at its head doesn't shrink as well.
  if (ellipsizeMode === 'head') return <TextWithEnd {...props} />;
  return adjustsFontSizeToFit ? <ShrinkingText {...props} /> : <PlainText {...props} />;
}

/** A browser cuts a line only where its direction ends. */
const TextWithEnd = ({ children, ...props }: Props) => (
  <PlainText {...props} {...{ dir: 'rtl' }}>
    <PlainText {...{ dir: 'ltr' }}>{children}</PlainText>
  </PlainText>
);

/** Does for a browser what phones do by themselves. */
function ShrinkingText({ minimumFontScale = 0, ...props }: Props) {
  const text = useRef<PlainText>(null);
  // Has no dependency list: any render may change the text or its width.
  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    // An earlier zoom would distort the measurement, so it goes first. Then 80 of 100 gives 0.8,
    // or 0.9 if that is the minimum.
    element.style.zoom = '';
    const fitting = element.clientWidth / element.scrollWidth;
    if (fitting < 1) element.style.zoom = String(Math.max(fitting, minimumFontScale));
  });
  return <PlainText {...props} ref={text} />;
}
