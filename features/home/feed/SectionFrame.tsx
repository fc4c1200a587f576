import { observer } from 'mobx-react';
import { type ComponentType, useDeferredValue, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radius, space } from '@/common/theme';
import { SectionKey, useFeed } from './feedHooks';
import type { SectionProps } from './Section';
import type { SectionShape } from './SectionPlaces';

/** Room for a title above a section's content. */
export const TITLE_ROOM = 84;

interface Props extends SectionProps {
  order: readonly string[];
  shape?: SectionShape;
  /** Nothing while its script is being loaded. */
  Content?: ComponentType<SectionProps>;
}

/** Gives a section its place in the feed before its answer comes. */
export const SectionFrame = observer(({ order, shape, Content, ...props }: Props) => {
  const { type: section } = props;
  const { places } = useFeed();
  // Drawn in slices: all at once it would hold up her scroll.
  const isNear = useDeferredValue(places.isNear(section));
  const isDrawn = isNear && !!Content;
  useEffect(() => {
    if (isDrawn) places.check(section);
  }, [places, section, isDrawn]);

  const place = places.placeOf(section, order, shape?.content);
  const isShown = isDrawn && place === 'shown';
  const minHeight = places.isAnswered(section) ? undefined : places.heightOf(section);

  return (
    <SectionKey value={section}>
      {!isShown && place !== 'given up' && shape && minHeight !== 0 && (
        <Shape {...shape} total={minHeight} />
      )}
      {/* The first one also keeps the others below the header. */}
      {place === 'given up' && section === order[0] && <View style={{ height: shape?.top }} />}
      {isDrawn && (
        <View
          collapsable={false}
          style={isShown ? { minHeight } : styles.hidden}
          onLayout={({ nativeEvent: { layout } }) =>
            isShown && places.measure(section, layout.height)
          }
        >
          <Content {...props} />
        </View>
      )}
    </SectionKey>
  );
});

function Shape({ height, top, total }: SectionShape & { total?: number }) {
  const place = { marginTop: top, height: total ? total - top : height };
  return (
    <View testID="awaited-section" style={[styles.shape, place]}>
      {top === TITLE_ROOM && <View style={[styles.shape, styles.title]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  shape: {
    marginHorizontal: space.medium,
    borderRadius: radius.large,
    backgroundColor: colors.wash,
  },
  title: { position: 'absolute', top: -40, width: 72, height: 20, marginHorizontal: 0 },
});
