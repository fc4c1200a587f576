import compact from 'lodash/compact';
import type { Role } from '@/common/ui/pictures/roleMarks';
import { toSizeWording } from '@/common/ui/text/SizeText';
import type { Maybe } from '@/stores/records';
import { getDressSize } from '../../kit/getDressSize';
import { CustomerRoleType, calCustomerRoleType } from '../CustomerRoleType';

/** What a customer tells about herself. */
export interface BriefInfo {
  nickname?: Maybe<string>;
  role?: Maybe<Role>;
  /** The height is in centimetres. */
  style?: Maybe<{
    height_inches?: Maybe<number>;
    weight?: Maybe<number>;
    dress_size?: Maybe<number>;
    occupation?: Maybe<string>;
  }>;
  current_weather_city?: Maybe<{ name: Maybe<string> }>;
  customer_profile?: Maybe<{ signature: Maybe<string> }>;
}

const isOfType = ({ role }: BriefInfo, type: CustomerRoleType) =>
  calCustomerRoleType(role) === type;

/** An ordinary member's weight is never shown. */
function getBody(info: BriefInfo) {
  const { height_inches: height, weight } = info.style ?? {};
  const showsWeight = weight && !isOfType(info, CustomerRoleType.member);
  return compact([height && `${height}cm`, showsWeight && `${weight}kg`]).join(' ');
}

/** The tags and the signature of a home's header. Her own home shortens the city. */
export function describeInHeader(info: BriefInfo, isMe: boolean) {
  const city = info.current_weather_city?.name;
  const tags = [
    isMe ? city?.replace('市', '') : city,
    getBody(info),
    toSizeWording(getDressSize(info.style)),
    info.style?.occupation,
  ];
  return {
    tags: isOfType(info, CustomerRoleType.style) ? [] : compact(tags),
    signature: (!isOfType(info, CustomerRoleType.member) && info.customer_profile?.signature) || '',
  };
}

/** The line under her name in a list of follows. */
export function describeInRow(info: BriefInfo): string {
  if (isOfType(info, CustomerRoleType.style)) return info.customer_profile?.signature ?? '';
  const city = info.current_weather_city?.name?.replaceAll('市', '');
  return compact([city, compact([getBody(info), getDressSize(info.style)]).join(' ')]).join(
    '  |  ',
  );
}
