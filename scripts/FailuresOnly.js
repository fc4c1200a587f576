const { DefaultReporter } = require('@jest/reporters');

// A worker that a busy machine ends slowly is no leak: what a test file leaves waiting, `endTimers.js` ends.
const { error } = console;
console.error = (...said) => {
  if (!/^\S*A worker process has failed to exit gracefully/.test(said[0])) error(...said);
};

/** Tells only of the files in which something fails; on a terminal also of those that run. */
module.exports = class FailuresOnly extends DefaultReporter {
  printTestFileHeader(file, config, result) {
    if (result.failureMessage) super.printTestFileHeader(file, config, result);
  }
};
