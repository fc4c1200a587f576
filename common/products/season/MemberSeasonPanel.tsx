/*
 * Puts a row with the current weather city above the list of season options. The button in that
 * row closes the panel and opens the city screen, handing it a callback that starts the change of
 * city. As the panel is closed by then, the callback lives outside the component and takes what it
 * needs from the root stores. The choice of a season is left to the caller.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { NETWORK_MESSAGE, SIGNED_OUT_MESSAGE } from '@/api/failures';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { rootStores } from '@/stores';
import type { City } from '@/stores/app/CitiesStore';
import { changeWeatherCity } from '../../location/changeWeatherCity';
import type { AppNavigation } from '../../navigation/AppNavigation';
import { colors, fontSize, space } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { Line } from '../../ui/Line';
import { Text } from '../../ui/text/Text';
import { SeasonOptions, type SeasonOptionsProps } from './SeasonOptions';

interface Props extends SeasonOptionsProps {
  navigation: Pick<AppNavigation, 'navigate'>;
}

/** Runs when the panel is long gone. */
function onChangeCurrentCity(city?: City | null) {
  const { appStore, citiesStore } = rootStores;
  changeWeatherCity(city, {
    onFailure(words) {
      // Goes before the check of the message, so the store gets its current weather city back
      // after any failure, even one that shows no toast.
      citiesStore.updateCurrentCityname(citiesStore.currentWeatherCity);
      // Being signed out passes without a toast here. A failure with empty words shows the general
      // network message.
      if (words !== SIGNED_OUT_MESSAGE) appStore.showToastWithOpacity(words || NETWORK_MESSAGE);
    },
  });
}

/** A member's season panel, in which she can also change the city whose weather counts. */
export const MemberSeasonPanel = observer(({ navigation, selectedSeason }: Props) => {
  const { citiesStore, panelStore } = rootStores;
  const openCities = () => {
    // The panel is told to hide before the city screen is asked for, so it isn't left open behind
    // the navigation.
    panelStore.hide();
    navigation.navigate('UpdateCurrentCity', { onChangeCurrentCity });
  };

  return (
    <View>
      <View style={styles.cityRow}>
        <Line at="bottom" />
        <Text numberOfLines={1} style={styles.city}>
          {citiesStore.currentWeatherCity?.name}
        </Text>
        <Touchable {...touchSlop(12)} style={styles.change} onPress={openCities}>
          <Text style={styles.changeText}>更改</Text>
        </Touchable>
      </View>
      <SeasonOptions selectedSeason={selectedSeason} />
    </View>
  );
});

/**
 * The bottom padding keeps a hairline of the row's 56 points free on the side where the line is
 * drawn.
 */
const styles = StyleSheet.create({
  cityRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.small,
    height: 56,
    paddingHorizontal: space.medium,
    paddingBottom: StyleSheet.hairlineWidth,
  },
  city: { flexShrink: 1, fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  change: {
    justifyContent: 'center',
    height: 20,
    paddingHorizontal: space.small,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '#ccc',
  },
  changeText: { fontSize: 11, color: colors.textSoft },
});
