/**
 * Copies a Kotlin source into the generated Android project, and puts a call to it into the main
 * application's code, directly before the line that loads React Native.
 */
const fs = require('node:fs');
const path = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');

const SOURCE = 'SentOnce.kt';
const START = 'loadReactNative(this)';
const CALL = 'cn.mivora.network.sendBodiesOnce()';

/** Has Android's HTTP client send each purchase, and every other request with a body, only once. */
module.exports = function withBodiesSentOnce(config) {
  const withSource = withDangerousMod(config, [
    'android',
    (config) => {
      const folder = path.join(config.modRequest.platformProjectRoot, 'app/src/main/java');
      fs.copyFileSync(path.join(__dirname, SOURCE), path.join(folder, SOURCE));
      return config;
    },
  ]);
  return withMainApplication(withSource, (config) => {
    const { contents, path: file } = config.modResults;
    if (!contents.includes(START)) throw new Error(`${file} no longer holds ${START}.`);
    // `START` stays in the file after the insertion, so without this check another run over the
    // same project would add the call twice.
    if (!contents.includes(CALL)) {
      config.modResults.contents = contents.replace(START, `${CALL}\n    ${START}`);
    }
    return config;
  });
};
