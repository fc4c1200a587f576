const Sequencer = require('@jest/test-sequencer').default;

/** Jest guesses a file's time from its size, and would keep the short, slow route walks for last. */
module.exports = class LongestFirst extends Sequencer {
  sort(tests) {
    const rank = ({ path }) =>
      /routes\.(walk|e2e)\./.test(path) ? 0 : path.includes('.e2e.') ? 1 : 2;
    return super.sort(tests).sort((one, other) => rank(one) - rank(other));
  }
};
