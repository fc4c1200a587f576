const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** Replaces `"main"` behind `lead` in a generated source file. */
const renameIn = (lead, name) => (config) => {
  const generated = `${lead}"main"`;
  const wanted = `${lead}"${name}"`;
  const { contents, path } = config.modResults;
  if (!contents.includes(generated) && !contents.includes(wanted)) {
    throw new Error(`Can't name the root component: ${path} no longer holds ${generated}.`);
  }
  config.modResults.contents = contents.replace(generated, wanted);
  return config;
};

/** Has the native shell start the root component by our name instead of "main". */
module.exports = function withRootComponent(config, { name }) {
  const android = withMainActivity(config, renameIn('getMainComponentName(): String = ', name));
  return withAppDelegate(android, renameIn('withModuleName: ', name));
};
