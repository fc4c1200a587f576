import { standIns } from '../sdk/standIns';
import type { Permissions } from './permissions.types';

export const permissions: Permissions = {
  requestStorage: () =>
    standIns.answer({ sdk: 'permissions', method: 'requestStorage', args: [] }, () => true),
};
