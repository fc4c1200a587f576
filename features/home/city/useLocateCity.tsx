/*
 * Turns the phone's position into one of the store's cities, in two steps: the position gives
 * coordinates, and the map service gives an address for them. Both steps run as one request of the
 * sender, so `isLocating` covers the whole way. A failure carries a number if the position failed
 * and null if the map did, and that alone decides between the settings alert and a toast.
 */
import { getReverseGeocodingUrl, LocationHelper } from '@/common/location/LocationHelper';
import { useSender } from '@/common/requests/useSender';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { device } from '@/platform/device/device';
import { POSITION_CODES } from '@/platform/device/PositionFailure';
import { RNMivoraIntent } from '@/platform/sdk/RNMivoraIntent';
import { rootStores } from '@/stores';
import type { City } from '@/stores/app/CitiesStore';

/** Stands in for a place whose weather the service doesn't know. */
const DEFAULT_CITY = { name: '深圳市' };

function showLocationAlert(code: number) {
  const isSwitchedOff = code === POSITION_CODES.switchedOff;
  // Only Android with location switched off opens the system's location settings. Any other case
  // leads to the permission settings.
  const openSettings = () =>
    isSwitchedOff && device.os === 'android'
      ? RNMivoraIntent.openActivity('android.settings.LOCATION_SOURCE_SETTINGS')
      : RNMivoraIntent.gotoPermissionSetting();

  rootStores.modalStore.show(
    <CustomAlertView
      title="获取定位失败"
      message={
        isSwitchedOff
          ? '请开启GPS以便我们提供更优质的服务'
          : '前往手机设置找到米沃衣箱APP位置选择使用APP期间'
      }
      cancel={{ title: '取消', type: 'normal' }}
      other={[{ title: '前往设置', type: 'highLight', onClick: openSettings }]}
    />,
  );
}

/** Finds the city the phone is in. When the map fails, nothing changes. */
export function useLocateCity(onLocated: (city: City) => void) {
  const sender = useSender();

  const locate = () =>
    sender.send<string | undefined, number | null>(
      (answer, fail) =>
        LocationHelper.getLocation(
          ({ coords }) =>
            LocationHelper.fetchLocation(
              getReverseGeocodingUrl(coords),
              undefined,
              ({ result }) => (result ? answer(result.addressComponent?.city) : fail(null)),
              () => fail(null),
            ),
          ({ code }) => fail(code),
        ),
      {
        // The name has to match in full, such as "上海市". An address without a city, or a city that
        // isn't in the store's list, gives the default one.
        onAnswer: (name) =>
          onLocated(
            rootStores.citiesStore.cities.find((city) => city.name === name) ?? DEFAULT_CITY,
          ),
        failureText: null,
        onFailure(code) {
          // Keeps an alert or a toast from appearing once the sender is no longer open.
          if (!sender.isOpen) return;
          if (typeof code === 'number') showLocationAlert(code);
          else rootStores.appStore.showToastWithOpacity('定位失败，请稍后重试');
        },
      },
    );
  return { locate, isLocating: sender.isBusy };
}
