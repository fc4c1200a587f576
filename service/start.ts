import { join } from 'node:path';
import { SAMPLE_TELEPHONES } from './areas/customers/sampleCustomers';
import { createService } from './createService';
import { customerLine, startState } from './startState';

const port = Number(process.argv[2] || process.env.PORT || 8080);
const appDir = join(__dirname, '../dist/web');
const service = createService({ appDir, log: true, startState, line: customerLine });

service.listen({ port, host: 'localhost' }).then(
  (address) => {
    const { member, expired } = SAMPLE_TELEPHONES;
    console.log(`The app runs at http://localhost:${new URL(address).port}`);
    console.log(`Sample customers: ${member} (a member), ${expired} (a former member).`);
    console.log('SMS codes are printed here.');
  },
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is in use. Choose another: npm start ${port + 1}`
        : `The service could not start: ${error.message}`,
    );
    process.exit(1);
  },
);
