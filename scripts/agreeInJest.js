// For Jest. All but the tests of her agreement are about what comes after it.
require('../platform/sdk/vendors').vendors.mayRun = true;
