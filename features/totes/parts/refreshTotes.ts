/*
 * Only emits the event, without data; its listeners do the rest.
 */
import { DeviceEventEmitter } from 'react-native';
import { APP_EVENTS } from '@/common/APP_EVENTS';

export const refreshTotes = () => DeviceEventEmitter.emit(APP_EVENTS.onRefreshTotes);
