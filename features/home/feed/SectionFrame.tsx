import { observer } from 'mobx-react';
import { type ComponentType, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radius, space } from '@/common/theme';
import { SectionKey, useFeed } from './feedHooks';
import type { SectionProps } from './Section';
import type { EarlyContent } from './SectionPlaces';

/** Room for a title above a section's content. */
export const TITLE_ROOM = 84;

/** What stands for a section until she has seen it once on this phone. */
export interface SectionShape {
  height: number;
  /** The room above it. */
  top: number;
  content?: EarlyContent;
}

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
  const isLoaded = !!Content;
  useEffect(() => {
    if (isLoaded) places.check(section);
  }, [places, section, isLoaded]);

  const isHeld = !isLoaded || places.isHeld(section, order, shape?.content);
  const minHeight = places.isAnswered(section) ? undefined : places.heightOf(section);

  return (
    <SectionKey value={section}>
      {isHeld && shape && minHeight !== 0 && <Shape {...shape} total={minHeight} />}
      <View
        style={isHeld ? styles.hidden : { minHeight }}
        onLayout={({ nativeEvent: { layout } }) =>
          !isHeld && places.measure(section, layout.height)
        }
      >
        {Content && <Content {...props} />}
      </View>
    </SectionKey>
  );
});

function Shape({ height, top, total }: SectionShape & { total?: number }) {
  const place = { marginTop: top, height: total ? total - top : height };
  return (
    <View style={[styles.shape, place]}>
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
