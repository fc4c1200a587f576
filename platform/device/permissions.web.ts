import { standIns } from '../sdk/standIns';
import type { Permissions } from './permissions.types';

export const permissions: Permissions = {
  isGranted: (...args) =>
    standIns.answer({ sdk: 'permissions', method: 'isGranted', args }, () => true),
  request: (...args) =>
    standIns.answer({ sdk: 'permissions', method: 'request', args }, () => true),
};
