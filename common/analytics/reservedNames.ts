import type { AnalyticsProperties } from '@/platform/sdk/analytics';

/** The sink keeps these for itself. */
const RESERVED_NAMES = new Set([
  'id',
  'time',
  'device_id',
  'os_version',
  'os',
  'screen_height',
  'is_first_day',
  'lib',
  'model',
  'wifi',
  'screen_width',
  'network_type',
  'manufacturer',
  'app_version',
  'lib_version',
  'ip',
  'city',
  'province',
  'country',
  'is_login_id',
  'date',
  'datetime',
  'distinct_id',
  'event',
  'events',
  'first_id',
  'original_id',
  'properties',
  'second_id',
  'user_id',
  'users',
  'user_group',
  'user_tag',
]);

export const toSinkName = (name: string) => (RESERVED_NAMES.has(name) ? `_${name}` : name);

/** A copy whose top-level names the sink accepts, without those of no value: a null ends the app on iOS. */
export const toSinkProperties = (properties: AnalyticsProperties): AnalyticsProperties =>
  Object.fromEntries(
    Object.entries(properties)
      .filter(([, value]) => value != null)
      .map(([name, value]) => [toSinkName(name), value]),
  );
