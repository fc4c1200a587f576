import { join } from 'node:path';
import { refuseTakenPort } from '@/scripts/refuseTakenPort';
import { SAMPLE_TELEPHONES } from './areas/customers/sampleCustomers';
import { createService } from './createService';
import { customerLine, startState } from './startState';

const port = Number(process.argv[2] || process.env.PORT || 8080);
const appDir = join(__dirname, '../dist/web');
const service = createService({ appDir, log: true, startState, line: customerLine });

refuseTakenPort(port, 'npm start')
  .then(() => service.listen({ port, host: 'localhost' }))
  .then((address) => {
    const { member, expired } = SAMPLE_TELEPHONES;
    console.log(`The app runs at http://localhost:${new URL(address).port}`);
    console.log(`Sample customers: ${member} (a member), ${expired} (a former member).`);
    console.log('SMS codes are printed here.');
  })
  .catch(({ message }) => {
    console.error(`The service could not start: ${message}`);
    process.exit(1);
  });
