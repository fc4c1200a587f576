/*
 * Draws the city, its temperatures and the weather icon in home's header, and opens the forecast
 * on a tap. Names and forecast are read from `citiesStore`, so the observer redraws when a load or
 * a city change updates them. Scrolling moves the parts through animated values, while passing
 * `HEADER.stickyFrom` flips `isSticky`, which stops the icon, shortens the touchable and tells the
 * panel where to open. The status of a city change lives here, not in the store.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { useEvent } from '@/common/events/useEvent';
import { loadHers } from '@/common/loaders/loadHers';
import { changeWeatherCity } from '@/common/location/changeWeatherCity';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { ask } from '@/common/requests/ask';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { City } from '@/stores/app/CitiesStore';
import { getShortName } from '../city/getShortName';
import { useScrollEffect, useWhenScrolled } from '../feed/feedHooks';
import { TwoTone } from '../feed/TwoTone';
import { HEADER } from '../member/headerGeometry';
import { getTodaySummary, TODAY } from './getTodaySummary';
import { type CityUpdateStatus, TemperatureLine } from './TemperatureLine';
import { useForecastPanel } from './useForecastPanel';
import { WeatherIcon } from './WeatherIcon';

/**
 * It stands outside the component, as it needs nothing from a render, and `useEvent` thus gets the
 * same function each time.
 */
const loadWeather = () =>
  loadHers(
    'weather',
    async () => (await ask(SERVICE_TYPES.cityWeather.QUERY_CUSTOMER_CITY, {})).me,
    (me) => rootStores.citiesStore.updateCityAndForecast(me),
  );

interface Props {
  navigation: AppNavigation;
}

/** Her city and its weather. In the white bar only the temperatures are left. */
export const WeatherWidget = observer(({ navigation }: Props) => {
  const { currentCityname, forecast } = rootStores.citiesStore;
  const [status, setStatus] = useState<CityUpdateStatus>('unactivated');
  const isSticky = useWhenScrolled((offset) => offset > HEADER.stickyFrom);
  // Each pair runs from the header at rest to the scrolled one: the icon leaves upwards and the
  // city fades, while the temperatures move 20 left and 26 up into the room this frees.
  const iconY = useScrollEffect([0, -100]);
  const arrowY = useScrollEffect([0, -2]);
  const lineX = useScrollEffect([0, -20]);
  const lineY = useScrollEffect([0, -26]);
  const cityOpacity = useScrollEffect([1, 0]);

  // This goes along as a navigation parameter, so the change is started from the other screen but
  // its progress shows here.
  const onChangeCurrentCity = (city: City) =>
    changeWeatherCity(city, {
      onStart: () => setStatus('loading'),
      // Success has no status of its own but returns to the first one. A failure stays until
      // another change starts.
      onSuccess: () => setStatus('unactivated'),
      onFailure: () => setStatus('failure'),
    });
  // The panel closes itself before it calls this, so the forecast doesn't stay open over the city
  // screen.
  const { toggle, rotate } = useForecastPanel(isSticky, () =>
    navigation.navigate('UpdateCurrentCity', { onChangeCurrentCity }),
  );
  useEvent('cityChanged', loadWeather);

  return (
    <Touchable aria-label="天气" style={[styles.widget, isSticky && styles.inBar]} onPress={toggle}>
      <Animated.View style={[styles.icon, { transform: [{ translateY: iconY }] }]}>
        <WeatherIcon condition={forecast[TODAY]?.condition_day} isInView={!isSticky} />
      </Animated.View>
      <View style={styles.texts}>
        <View style={styles.cityRow}>
          <Animated.View style={{ opacity: cityOpacity }}>
            <Text numberOfLines={1} style={styles.city}>
              {getShortName(currentCityname)}
            </Text>
          </Animated.View>
          <Animated.View style={{ transform: [{ translateY: arrowY }, { rotate }] }}>
            <TwoTone>{(color) => <Icon name="arrow-down" size={16} color={color} />}</TwoTone>
          </Animated.View>
        </View>
        <Animated.View style={{ transform: [{ translateX: lineX }, { translateY: lineY }] }}>
          <TemperatureLine status={status} summary={getTodaySummary(forecast)} />
        </Animated.View>
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  widget: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  // Else it would take the taps of the rows that pass under the bar's edge.
  inBar: { height: HEADER.barHeight - HEADER.rowTop },
  icon: { marginTop: 9 },
  texts: { height: HEADER.rowHeight, alignItems: 'flex-end', gap: 4 },
  cityRow: { height: 24, flexDirection: 'row', alignItems: 'center', gap: 2 },
  city: { maxWidth: 90, fontSize: fontSize.body, fontWeight: '700', color: colors.white },
});
