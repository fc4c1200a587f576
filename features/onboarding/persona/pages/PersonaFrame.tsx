/*
 * Gives a persona page its common shape: a title and choices that scroll, with a next button fixed
 * below. The page controls the button through `onNext`, whose absence disables it. A short
 * gradient above the button lets the choices fade out where they scroll beneath it. The title and
 * the question heading are also exported on their own.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { fadesWhole, pale } from '@/common/ui/buttons/pale';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';

/**
 * Exported so that content outside this frame can line up with it.
 */
export const PAGE_MARGIN = scaleSize(38);
/** Where the choices end above the strip. */
const FADE = 24;

type Props = PropsWithChildren<{
  title: string | null;
  isCentred?: boolean;
  /** Without it the next button is disabled. */
  onNext?: (() => void) | false;
  /** A disabled next button doesn't show. */
  hidesNext?: boolean;
}>;

/** A page's title and choices, which scroll above its next button. */
export function PersonaFrame({ title, isCentred, onNext, hidesNext, children }: Props) {
  // With `onNext` the strip shows. Without it, the button is pale and disabled, or with
  // `hidesNext` the whole strip goes, gradient included, and the scroll view takes its height. A
  // false `onNext` is turned into null, since false is no handler.
  return (
    <>
      <ScrollView style={styles.choices} contentContainerStyle={styles.content}>
        <PersonaTitle title={title} isCentred={isCentred} />
        {children}
      </ScrollView>
      {(onNext || !hidesNext) && (
        <View style={styles.strip}>
          <LinearGradient colors={['#ffffff00', colors.white]} style={styles.fade} />
          <Touchable
            aria-label="下一步"
            disabled={!onNext}
            {...fadesWhole}
            style={[styles.next, !onNext && pale]}
            onPress={onNext || null}
          >
            <View style={styles.disc}>
              <Icon name="arrow-right" size={26} color={colors.white} />
            </View>
          </Touchable>
        </View>
      )}
    </>
  );
}

export function PersonaTitle({ title, isCentred }: Pick<Props, 'title' | 'isCentred'>) {
  return (
    <Text role="heading" style={[styles.title, isCentred && styles.centred]}>
      {title}
    </Text>
  );
}

/** Of a question under the page's title. */
export function PersonaHeading({ children }: PropsWithChildren) {
  return <Text style={styles.heading}>{children}</Text>;
}

/**
 * `FADE` is used three times and must agree: the gradient is that high, reaches that far up over
 * the scroll view, and the content has as much padding at its end, so the last choice can be
 * scrolled clear of it. The gradient lets touches through to the choices under it. The next button
 * is 76 wide with 8 of padding, which leaves a disc of 60, and a radius of 30 makes that a circle.
 */
const styles = StyleSheet.create({
  choices: { flex: 1 },
  content: { paddingHorizontal: PAGE_MARGIN, paddingBottom: FADE },
  title: { marginTop: 8, fontSize: 24, lineHeight: 34, fontWeight: '700', color: colors.text },
  centred: { textAlign: 'center' },
  heading: { fontSize: fontSize.large, lineHeight: 20, fontWeight: '700', color: colors.text },
  strip: { paddingBottom: space.medium },
  fade: {
    position: 'absolute',
    top: -FADE,
    left: 0,
    right: 0,
    height: FADE,
    pointerEvents: 'none',
  },
  next: { alignSelf: 'center', width: 76, height: 76, padding: 8 },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: colors.accent,
    boxShadow: '0 4px 10px rgba(232, 92, 64, 0.35)',
  },
});
