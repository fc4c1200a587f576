import { journeys } from '../support/journeys';

const journey = journeys();

journey('an error thrown in a success callback counts as a fault', async (app) => {
  await app.startAs('visitor');
  await app.steer('next', { field: 'brands', raw: '{"data":{"brands":{}}}' });
  await app.openRoute('BrandsPage');

  await app.until(async () => (await app.faults()).length);
  expect(app.pageErrors.splice(0)).toEqual([expect.stringContaining('filter is not a function')]);
});
