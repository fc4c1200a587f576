import { SERVICE_TYPES } from '@/api';
import { GET } from '@/api/gateway';
import { rootStores } from '@/stores';

/** Downloads the version document; after a failure the saved one still serves. */
export function fetchNewVersion() {
  GET<typeof rootStores.appStore.versionData>(
    SERVICE_TYPES.common.FETCH_CHECK_VERSION,
    {},
    (versionData) => {
      if (versionData) rootStores.appStore.versionData = versionData;
    },
  );
}
