/*
 * Lets her pick a city, asks the service whether the season changes with it, and hands the city to
 * the screen that opened this one. Taps from the header's chips and from the index rows all go
 * through `choose`, which records the tap, sends the query and ends in `handOver`, either directly
 * or after she confirms an alert. `latestTap` decides which answer still counts, while `checked`
 * draws the spinner; `check` sets the two together.
 */
import type { ResultOf } from 'gql.tada';
import { observer } from 'mobx-react';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_CITIES } from '@/api/groups/cityWeather';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { AlphabetIndexList } from '@/common/products/alphabet/AlphabetIndexList';
import { useSender } from '@/common/requests/useSender';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { Awaited } from '@/common/ui/layers/Awaited';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { Spinner } from '@/common/ui/motion/Spinner';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { Text } from '@/common/ui/text/Text';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import type { City } from '@/stores/app/CitiesStore';
import { CityListHeader } from './CityListHeader';
import { getShortName } from './getShortName';

/**
 * The list gets this height and the row style uses it too, so both have to follow one constant.
 */
const ROW_HEIGHT = 48;

/**
 * Gives null when the list of cities is missing or empty, and otherwise the whole answer, not just
 * its cities.
 */
const readCities = (data: ResultOf<typeof QUERY_CITIES>) => (data.cities?.length ? data : null);

function UpdateCurrentCityContainer({ navigation, route }: ScreenProps<'UpdateCurrentCity'>) {
  const { citiesStore, modalStore } = rootStores;
  const sender = useSender();
  // A ref, because the callbacks of a running query have to see the newest tap. The state they
  // closed over belongs to an older render.
  const latestTap = useRef<City>(undefined);
  const [checked, setChecked] = useState<City>();

  const answer = useNeededAnswer(SERVICE_TYPES.cityWeather.QUERY_CITIES, readCities);
  // The index is drawn from the store, not from the answer, so cities that are already there show
  // while the query is still out.
  useEffect(() => citiesStore.updateCityList(answer.found), [answer.found, citiesStore]);

  // Goes back first: if the callback opened a screen, going back afterwards would close that one
  // instead.
  function handOver(city: City) {
    navigation.goBack();
    route.params?.onChangeCurrentCity?.(city);
  }

  // Without a city it clears both, which ends the spinner and lets her tap the same city again.
  function check(city?: City) {
    latestTap.current = city;
    setChecked(city);
  }

  function choose(city: City) {
    // A second tap on the city being checked is ignored. Names are compared, as a located city can
    // be another object than the one in the index.
    if (latestTap.current?.name === city.name) return;
    check(city);
    // Happens at the tap, so the city stays in the history even if the query fails or she cancels.
    citiesStore.markCurrentCityIntoHistory(city);
    sender.query(
      SERVICE_TYPES.cityWeather.QUERY_CITY_SEASON,
      { city_name: city.name ?? '' },
      {
        everyTap: true,
        // A failure clears the spinner only if it belongs to the newest tap. Otherwise it would
        // stop the spinner of a later city.
        onFailure: () => latestTap.current === city && check(),
        onAnswer({ weather_city_season_changed: season }) {
          // Say she taps 上海市 and then 北京市 before any answer. The ref now holds 北京市, so the answer
          // for 上海市 is dropped here and only the one for 北京市 goes on.
          if (latestTap.current !== city || !sender.isOpen) return;
          check();
          // A missing season counts as unchanged, so she is asked only when `is_changed` is set.
          if (!season?.is_changed) return handOver(city);
          // Cancelling hands nothing over and leaves this screen open. The spinner is already gone
          // by then.
          modalStore.show(
            <CustomAlertView
              message={[
                '当前',
                city.name,
                '季节为',
                season.city_season_state,
                '季，是否确定切换？',
              ]}
              cancel={{ title: '取消', type: 'highLight' }}
              other={[{ title: '确定切换', type: 'highLight', onClick: () => handOver(city) }]}
            />,
          );
        },
      },
    );
  }

  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        title="选择所在城市"
        leftBarButtonItem={<BarButtonItem buttonType="close" onPress={navigation.goBack} />}
      />
      <Text style={styles.note}>根据所在城市的季节天气，优先为你展示适宜的服饰</Text>
      {citiesStore.cities.length > 0 ? (
        <AlphabetIndexList
          sections={citiesStore.cities}
          itemHeight={ROW_HEIGHT}
          ListHeaderComponent={<CityListHeader checked={checked} onPress={choose} />}
          renderItem={({ item: group }) => (
            <View>
              {group.data.map((city) => (
                <CityRow
                  key={city.name}
                  item={city}
                  isChecked={checked?.name === city.name}
                  onPress={choose}
                />
              ))}
            </View>
          )}
        />
      ) : (
        <Awaited answer={answer} />
      )}
    </SafeAreaView>
  );
}

export default observer(UpdateCurrentCityContainer);

interface RowProps {
  item: City;
  isChecked: boolean;
  onPress(city: City): void;
}

function CityRow({ item, isChecked, onPress }: RowProps) {
  return (
    <Touchable activeOpacity={0.5} style={styles.row} onPress={() => onPress(item)}>
      <Line at="bottom" />
      <Text style={styles.name}>{getShortName(item.name)}</Text>
      {isChecked && <Spinner size={16} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  note: {
    paddingVertical: 10,
    fontSize: fontSize.small,
    color: colors.textFaint,
    textAlign: 'center',
    backgroundColor: colors.wash,
  },
  row: {
    height: ROW_HEIGHT,
    marginLeft: 16,
    marginRight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: StyleSheet.hairlineWidth,
  },
  name: { fontSize: fontSize.body, color: colors.text },
});
