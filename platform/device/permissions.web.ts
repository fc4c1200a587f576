import { standIns } from '../sdk/standIns';
import type { Permissions } from './permissions.types';

const request = (method: keyof Permissions) => () =>
  standIns.answer({ sdk: 'permissions', method, args: [] }, () => true);

export const permissions: Permissions = {
  requestStorage: request('requestStorage'),
  requestPosition: request('requestPosition'),
  requestNotifications: request('requestNotifications'),
};
