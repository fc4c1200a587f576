/** The city in which she lives. The service keeps it as a part of her shipping address. */
import sortBy from 'lodash/sortBy';
import { SERVICE_TYPES } from '@/api';
import { cityChanged } from '@/common/events/facts';
import { getPostalCode, getProvinces, spellProvince } from '@/common/regions/regions';
import { mutateOrFail } from '@/common/requests/mutate';
import { rootStores } from '@/stores';
import type { PickerValue } from '@/stores/app/PickerConfig';
import type { ShippingAddressRecord } from '@/stores/customer/ShippingAddressRecord';

type Address = Partial<ShippingAddressRecord> | null;

/** The province, then the city. */
type CityPair = readonly PickerValue[];

export const DEFAULT_CITY = ['广东省', '深圳市'];
const DEFAULT_POSTAL_CODE = '518001';

/** Cities that stand right behind another one instead of in the order of their codes. */
const FOLLOWS: Record<string, string> = { 辛集市: '石家庄市', 定州市: '保定市' };
const TIBET = ['拉萨市', '昌都市', '山南市', '日喀则市', '那曲市', '阿里地区', '林芝市'];

function inWheelOrder(cities: string[]) {
  if (cities.includes('拉萨市')) return TIBET;
  return sortBy(cities, (city) => {
    const leader = FOLLOWS[city];
    if (leader) return cities.indexOf(leader) + 0.5;
    return city === '三沙市' ? cities.length : cities.indexOf(city);
  });
}

/** For two linked wheels. */
export const PROVINCE_CITIES = getProvinces().map(({ name, cities }) => ({
  [name]: inWheelOrder(cities.map((city) => city.name)),
}));

/** Empty unless the address has both. */
export const getCityPair = (address: Address): string[] =>
  address?.state && address.city ? [spellProvince(address.state), address.city] : [];

/** A municipality is a province of one city. */
export const toCityText = (pair: CityPair) => [...new Set(pair)].join('');

/** In another city, her street has to be asked anew. */
export function getNewShippingAddress(pair: CityPair, current: Address) {
  const [state = '', city = ''] = pair.map(String);
  const street = { address_1: current?.address_1 ?? '', address_2: current?.address_2 ?? '' };
  return {
    ...(city === current?.city ? street : { address_1: '', address_2: '' }),
    city,
    state,
    zip_code: getPostalCode(city) ?? DEFAULT_POSTAL_CODE,
    telephone: current?.telephone ?? '',
    country: 'CN',
  };
}

export async function saveHomeCity(pair: CityPair) {
  const { currentCustomerStore } = rootStores;
  const { UpdateShippingAddress: answer } = await mutateOrFail(
    SERVICE_TYPES.me.MUTATION_UPDATE_SHIPPING_ADDRESS,
    { shipping: getNewShippingAddress(pair, currentCustomerStore.shippingAddress) },
  );
  currentCustomerStore.updateShippingAddress(answer?.shipping_address);
  cityChanged();
}
