/*
 * Runs a series of picture questions on one screen and keeps the answers until the last one hands
 * them all to onNext. A tap is held for MOMENT_MS, then answer stores it, raises index and slides
 * position to the new index. That one animated value moves the pictures, the progress bar and the
 * fading of the option rows. index moves when the slide starts and shown only when it has ended,
 * and options can be tapped only while the two agree.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { clip } from '@/platform/views/clip';
import { unseen } from '@/platform/views/unseen';
import {
  type PersonaPage,
  type PersonaPageProps,
  type PersonaRecord,
  type PortraitOption,
  toEntry,
  withEntry,
} from '../personaRecord';
import { PAGE_MARGIN, PersonaTitle } from './PersonaFrame';

const CARD_WIDTH = scaleSize(299);
const TALL_WINDOW_RATIO = 1.95;
const MOMENT_MS = 500;

interface Props extends Pick<PersonaPageProps, 'onNext'> {
  pages: PersonaPage[];
}

/** The moments of her day, one picture after the other. A tap answers and moves on. */
export function PersonaPictureGroupPage({ pages, onNext }: Props) {
  // One question per page, the first; a page without questions drops out, so index counts
  // questions and not pages.
  const questions = pages.flatMap((page) => page.portrait_questions?.[0] ?? []);
  const [index, setIndex] = useState(0);
  const [answers, setAnswers] = useState<NonNullable<PersonaRecord['dailyMoments']>>([]);
  /** Each tap takes the place of the one that still waits. */
  const [tap, setTap] = useState<{ option: PortraitOption }>();
  /** The question whose picture has arrived. */
  const [shown, setShown] = useState(0);
  const [position] = useState(() => new Animated.Value(0));
  const { width, height } = useWindowDimensions();
  const question = questions[index];

  // Reads index and answers as they are when the timer fires, without making them dependencies of
  // the effect below. The merged list goes to onNext directly, since setAnswers shows only with
  // the next render.
  const answer = useEffectEvent((option: PortraitOption) => {
    const sensor_event_key = question?.sensor_event_key ?? null;
    const dailyMoments = withEntry(answers, { ...toEntry(question, option), sensor_event_key });
    setAnswers(dailyMoments);
    setTap(undefined);
    if (index + 1 >= questions.length) return onNext({ dailyMoments });
    setIndex(index + 1);
    Animated.timing(position, { toValue: index + 1, duration: MOMENT_MS, useNativeDriver }).start(
      () => setShown(index + 1),
    );
  });
  // Only tap may restart the timer. Each press makes a new object, so a second press within the
  // 500 ms clears the first timer and starts its own, even on the same option. Unmounting clears
  // it too.
  useEffect(() => {
    const timer = tap && setTimeout(() => answer(tap.option), MOMENT_MS);
    return () => clearTimeout(timer);
  }, [tap]);

  const count = Math.max(1, questions.length);
  // The outputs belong to positions 0 and 1. Interpolation extends the line beyond them, so
  // position 2 puts the pictures at -2 * CARD_WIDTH.
  const sliding = (first: number, second: number) => ({
    transform: [
      { translateX: position.interpolate({ inputRange: [0, 1], outputRange: [first, second] }) },
    ],
  });
  // A row is gone half a step either side of its place. At position 0.5 both row 0 and row 1 have
  // opacity 0, so the old labels leave before the new ones come in.
  const presenceOf = (place: number) =>
    position.interpolate({
      inputRange: [place - 0.5, place, place + 0.5],
      outputRange: [0, 1, 0],
      extrapolate: 'clamp',
    });
  // Shift of the fill to the left, where the bar clips it. The question in view already counts:
  // with 4 questions it starts at -0.75 of the card width and goes to -0.5 with the first slide.
  // count is at least 1 because of this division.
  const barAt = (answered: number) => CARD_WIDTH * (answered / count - 1);
  const cardHeight = scaleSize(height / width >= TALL_WINDOW_RATIO ? 404 : 334);

  return (
    <View style={styles.page}>
      <PersonaTitle title={pages[0]?.title ?? null} />
      <View style={[styles.bar, clip]}>
        <Animated.View style={[styles.progress, sliding(barAt(1), barAt(2))]} />
      </View>
      <View style={[styles.card, clip, { height: cardHeight }]}>
        <Animated.View style={[styles.pictures, sliding(0, -CARD_WIDTH)]}>
          {questions.map(({ id, image, content }) => (
            <AppImage
              key={id}
              source={{ uri: image }}
              qWidth={750}
              description={content ?? undefined}
              style={styles.picture}
            />
          ))}
        </Animated.View>
      </View>
      {/* They change with the picture. The next ones wait in their place, so that theirs are there. */}
      {questions.slice(shown, shown + 3).map(({ id, content, portrait_options }, ahead) => {
        const place = shown + ahead;
        // During the slide from 0 to 1, shown is 0 and index is 1, so neither row is open and a
        // tap can't reach either question.
        const isOpen = place === shown && place === index;
        return (
          <Animated.View
            key={id}
            role="group"
            aria-label={content ?? undefined}
            aria-hidden={!isOpen}
            style={[
              styles.options,
              { opacity: presenceOf(place) },
              !isOpen && styles.untouchable,
              place > index && unseen,
            ]}
          >
            {portrait_options?.map((option) => (
              <Touchable
                key={option.id}
                aria-label={option.content ?? undefined}
                style={styles.option}
                onPress={() => setTap({ option })}
              >
                <View style={[styles.ring, option === tap?.option && styles.tapped]}>
                  <AppImage source={{ uri: option.image }} style={styles.disc} />
                </View>
                <Text style={styles.label}>{option.content}</Text>
              </Touchable>
            ))}
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: PAGE_MARGIN },
  bar: {
    height: 4,
    marginTop: 18,
    marginBottom: 22,
    borderRadius: 2,
    backgroundColor: colors.line,
  },
  progress: { flex: 1, borderRadius: 2, backgroundColor: colors.accent },
  card: { borderRadius: radius.large, backgroundColor: colors.wash },
  pictures: { flex: 1, flexDirection: 'row' },
  picture: { width: CARD_WIDTH, height: '100%' },
  options: {
    position: 'absolute',
    bottom: scaleSize(50),
    alignSelf: 'center',
    width: scaleSize(255),
    flexDirection: 'row',
    justifyContent: 'space-around',
  },
  untouchable: { pointerEvents: 'none' },
  option: { alignItems: 'center', gap: 6 },
  ring: { padding: 2, borderWidth: 2, borderColor: 'transparent', borderRadius: 33 },
  tapped: { borderColor: colors.accent },
  disc: {
    width: 58,
    height: 58,
    borderRadius: 29,
    overflow: 'hidden',
    backgroundColor: colors.wash,
  },
  label: { fontSize: fontSize.small, color: colors.text },
});
