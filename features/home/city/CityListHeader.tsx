/*
 * Draws the part of the city picker that scrolls above the index: the current city with a button
 * to locate her again, then chips for past and popular cities. The chips report a tap through
 * `onPress` and show a spinner for the city in `checked`, both of which the parent owns. Locating
 * is kept in here: its result replaces the current city's chip and isn't passed to `onPress` until
 * she taps that chip.
 */
import { observer } from 'mobx-react';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Spinner } from '@/common/ui/motion/Spinner';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { LineDrawing } from '@/platform/views/LineDrawing';
import { rootStores } from '@/stores';
import type { City } from '@/stores/app/CitiesStore';
import { getShortName } from './getShortName';
import { useLocateCity } from './useLocateCity';

const PIN =
  'M12 22s-7.5-6.5-7.5-12a7.5 7.5 0 0 1 15 0c0 5.5-7.5 12-7.5 12zM9.5 10a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0';
const CROSSHAIR = 'M5 12a7 7 0 1 0 14 0a7 7 0 1 0-14 0M12 2v6M12 16v6M2 12h6M16 12h6';

interface Choice {
  /** The one whose season is being asked for. */
  checked?: City;
  onPress(city: City): void;
}

/** The shortcuts above the index of all cities. */
export const CityListHeader = observer((choice: Choice) => {
  const { currentWeatherCity, hotCities } = rootStores.citiesStore;
  // A city that she taps joins the history, which would push the list from under her finger.
  const [cityHistory] = useState(() => [...rootStores.citiesStore.cityHistory]);
  // Lives only as long as this header. The store's current city is left as it is.
  const [located, setLocated] = useState<City>();
  const { locate, isLocating } = useLocateCity(setLocated);
  // A located city wins over the store's. Before she locates herself the chip shows
  // `currentWeatherCity`, or is left out if there is none.
  const current = located ?? currentWeatherCity;
  // Names serve as keys, so a name may stand only once in a list. The same city may still be in
  // both the history and the popular ones, as each block has its own list.
  const chips = (cities: readonly City[]) =>
    cities.map((city) => <Chip key={city.name} city={city} {...choice} />);

  return (
    <View style={styles.header}>
      <Block title="当前城市">
        {current && <Chip city={current} hasPin {...choice} />}
        <Touchable {...touchSlop(8)} style={styles.relocate} onPress={locate}>
          {isLocating ? (
            <Spinner size={18} />
          ) : (
            <LineDrawing
              path={CROSSHAIR}
              grid={24}
              size={18}
              color={colors.accent}
              lineWidth={1.6}
            />
          )}
          <Text style={[styles.name, styles.accent]}>重新定位</Text>
        </Touchable>
      </Block>
      {cityHistory.length > 0 && <Block title="历史城市">{chips(cityHistory)}</Block>}
      {hotCities.length > 0 && <Block title="热门城市">{chips(hotCities)}</Block>}
      <Block title="全部城市" />
    </View>
  );
});

/**
 * Without children only the title is drawn, which is how the last block becomes the heading of the
 * index below the header.
 */
function Block({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View role="group" aria-label={title}>
      <Text style={styles.title}>{title}</Text>
      {children && <View style={styles.chips}>{children}</View>}
    </View>
  );
}

interface ChipProps extends Choice {
  city: City;
  hasPin?: boolean;
}

/**
 * The city is matched by name, so the spinner shows on its chip in each block that holds it. The
 * spinner takes the place of the label only, and the pin stays. A plain chip has a fixed width, so
 * this swap doesn't move its neighbours.
 */
const Chip = observer(({ city, hasPin, checked, onPress }: ChipProps) => (
  <Touchable style={[styles.chip, hasPin && styles.fitted]} onPress={() => onPress(city)}>
    {hasPin && <LineDrawing path={PIN} grid={24} size={15} color={colors.accent} lineWidth={1.8} />}
    {checked?.name === city.name ? (
      <Spinner size={16} />
    ) : (
      <Text numberOfLines={1} style={styles.name}>
        {getShortName(city.name)}
      </Text>
    )}
  </Touchable>
));

/**
 * `fitted` comes after `chip` in the style array, so its automatic width and wider padding win for
 * the chip with the pin.
 */
const styles = StyleSheet.create({
  header: { paddingLeft: 16, paddingRight: 28 },
  title: { marginTop: 22, fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  chips: { marginTop: 12, flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(10) },
  chip: {
    width: scaleSize(74),
    height: scaleSize(32),
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: scaleSize(16),
    backgroundColor: colors.wash,
  },
  fitted: { width: 'auto', paddingHorizontal: 14 },
  relocate: {
    marginLeft: 'auto',
    marginRight: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  name: { flexShrink: 1, fontSize: 13, color: colors.text },
  accent: { color: colors.accent },
});
