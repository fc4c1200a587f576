import type { ResultOf } from 'gql.tada';
import { observer } from 'mobx-react';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_CITIES } from '@/api/groups/cityWeather';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { AlphabetIndexList } from '@/common/products/alphabet/AlphabetIndexList';
import { useSender } from '@/common/requests/useSender';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { Text } from '@/common/ui/text/Text';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { rootStores } from '@/stores';
import type { City } from '@/stores/app/CitiesStore';
import { CityListHeader } from './CityListHeader';
import { getShortName } from './getShortName';

const ROW_HEIGHT = 48;

const readCities = (data: ResultOf<typeof QUERY_CITIES>) => (data.cities?.length ? data : null);

function UpdateCurrentCityContainer({ navigation, route }: ScreenProps<'UpdateCurrentCity'>) {
  const { citiesStore, modalStore } = rootStores;
  const sender = useSender();
  const lastTap = useRef(0);

  const { found: answer } = useNeededAnswer(SERVICE_TYPES.cityWeather.QUERY_CITIES, readCities);
  useEffect(() => {
    if (answer) citiesStore.updateCityList(answer);
  }, [answer, citiesStore]);

  function handOver(city: City) {
    navigation.goBack();
    route.params?.onChangeCurrentCity?.(city);
  }

  // A failure isn't shown: she stays, and may tap again.
  function choose(city: City) {
    const tap = ++lastTap.current;
    citiesStore.markCurrentCityIntoHistory(city);
    sender.query(
      SERVICE_TYPES.cityWeather.QUERY_CITY_SEASON,
      { city_name: city.name ?? '' },
      {
        everyTap: true,
        onAnswer({ weather_city_season_changed: check }) {
          if (tap !== lastTap.current || !sender.isOpen) return;
          if (!check?.is_changed) return handOver(city);
          modalStore.show(
            <CustomAlertView
              message={['当前', city.name, '季节为', check.city_season_state, '季，是否确定切换？']}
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
          ListHeaderComponent={<CityListHeader onPress={choose} />}
          renderItem={({ item: group }) => (
            <View>
              {group.data.map((city) => (
                <CityRow key={city.name} item={city} onPress={choose} />
              ))}
            </View>
          )}
        />
      ) : (
        <PageSpinner />
      )}
    </SafeAreaView>
  );
}

export default observer(UpdateCurrentCityContainer);

function CityRow({ item, onPress }: { item: City; onPress(city: City): void }) {
  return (
    <Touchable activeOpacity={0.5} style={styles.row} onPress={() => onPress(item)}>
      <Text style={styles.name}>{getShortName(item.name)}</Text>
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
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  name: { fontSize: fontSize.body, color: colors.text },
});
