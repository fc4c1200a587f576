const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** Replaces what `place` finds in a generated source file, be it the template's or an earlier run's. */
const replaceIn = (place, text) => (config) => {
  const { contents, path } = config.modResults;
  if (!place.test(contents)) {
    throw new Error(`Can't name the root component: ${path} no longer holds ${place}.`);
  }
  config.modResults.contents = contents.replace(place, text);
  return config;
};

/** Has the native shell start the root component by our name instead of "main". */
module.exports = function withRootComponent(config, { name }) {
  const android = withMainActivity(
    config,
    replaceIn(/(getMainComponentName\(\): String = )".*"/, `$1"${name}"`),
  );
  return withAppDelegate(
    android,
    replaceIn(
      /(class AppDelegate: .*\n)( {2}let reactNativeFactoryModuleName = .*\n)?/,
      `$1  let reactNativeFactoryModuleName = "${name}"\n`,
    ),
  );
};
