/*
 * Checks the request that a reverse geocoding lookup sends, and that its answer reaches the
 * success callback unchanged, with a fake service in place of the network.
 */
import { fakeService } from '@/testing/fakeService';
import { getReverseGeocodingUrl, LocationHelper } from './LocationHelper';

test('the map vendor is asked about a position, without her cookies', async () => {
  const service = fakeService();
  const onSuccess = jest.fn();
  LocationHelper.fetchLocation(
    getReverseGeocodingUrl({ latitude: 22.54, longitude: 114.06 }),
    {},
    onSuccess,
  );

  const request = await service.request();
  // Latitude comes before longitude; the key may be any word characters, so its configured value
  // isn't pinned.
  expect(request.address).toMatch(/\/geocoder\/v2\/\?output=json&ak=\w*&location=22.54,114.06$/);
  expect(request.credentials).toBe('omit');
  await request.answer({ result: {} });
  expect(onSuccess).toHaveBeenCalledWith({ result: {} });
});
