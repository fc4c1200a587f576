/** The two sections whose tiles each open a list of products. */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { SectionHeading } from './SectionHeading';
import { SECTIONS, type Slot } from './useSections';

interface Props {
  data: readonly Slot[];
  /**
   * Gets the whole slot, so that the receiver can check its id and pass the rest on.
   */
  onPressItem(slot: Slot): void;
}

/**
 * `Tiles` draws the pictures and handles the presses. This adds the heading, the size of a strip
 * and the way a name is drawn on it.
 */
export function PeopleWearing(props: Props) {
  return (
    <>
      <SectionHeading title={SECTIONS.peopleWearing} />
      <Tiles {...props} style={styles.strip}>
        {(name) => (
          <Text numberOfLines={1} style={styles.stripName}>
            {name}
          </Text>
        )}
      </Tiles>
    </>
  );
}

/** It ends with the heading of the stylist's section, which follows it. */
export function NextWeekWearing(props: Props) {
  // The arrow keeps its place beside a long name, because the name may shrink and is cut to one
  // line. The second heading comes last, so that it stands directly above whatever is drawn next.
  return (
    <>
      <SectionHeading title={SECTIONS.nextWeek} />
      <Tiles {...props} style={styles.tall}>
        {(name) => (
          <View style={styles.label}>
            <Text numberOfLines={1} style={styles.tallName}>
              {name}
            </Text>
            <Icon name="arrow-right" size={14} />
          </View>
        )}
      </Tiles>
      <SectionHeading title={SECTIONS.stylist} />
    </>
  );
}

/**
 * What both sections share. `children` is a function called once for each slot, so each section
 * decides how a name looks. The name may be null. `style` comes after the common tile style and so
 * wins where both set a field.
 */
function Tiles(props: Props & { style: ViewStyle; children(name: Slot['name']): ReactNode }) {
  // The place serves as key, since a slot may lack an id. A null name becomes undefined, which the
  // label accepts. Without slots an empty row is left under the heading.
  return (
    <View style={styles.tiles}>
      {props.data.map((slot, place) => (
        <Touchable
          key={place}
          aria-label={slot.name ?? undefined}
          onPress={() => props.onPressItem(slot)}
        >
          <AppImage source={{ uri: slot.sign }} qWidth={500} style={[styles.tile, props.style]}>
            {props.children(slot.name)}
          </AppImage>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * With the padding, two strips take 2 × 159 + 2 × 16 = 350 scaled units and three tall tiles 3 ×
 * 107 + 2 × 16 = 353. `space-between` shares out what is left of a row, so a wider tile can push
 * the last one onto the next line.
 */
const styles = StyleSheet.create({
  tiles: {
    paddingHorizontal: scaleSize(16),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12,
  },
  tile: { borderRadius: radius.medium },
  // Dark, so that the name can be read before the picture is there.
  strip: {
    width: scaleSize(159),
    height: scaleSize(45),
    justifyContent: 'center',
    backgroundColor: colors.textFaint,
  },
  stripName: { marginHorizontal: 10, fontSize: 13, fontWeight: '700', color: colors.white },
  tall: {
    width: scaleSize(107),
    height: scaleSize(161),
    justifyContent: 'flex-end',
    backgroundColor: colors.wash,
  },
  label: {
    height: 28,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: 'rgba(255, 255, 255, 0.82)',
  },
  tallName: { flexShrink: 1, fontSize: fontSize.small, fontWeight: '600', color: colors.text },
});
