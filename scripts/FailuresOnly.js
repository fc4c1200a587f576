const { DefaultReporter } = require('@jest/reporters');

/** Tells only of the files in which something fails; on a terminal also of those that run. */
module.exports = class FailuresOnly extends DefaultReporter {
  printTestFileHeader(file, config, result) {
    if (result.failureMessage) super.printTestFileHeader(file, config, result);
  }
};
