const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Stores, gateway and analytics need each other, which is safe because none of them reads
// `rootStores` while it loads. Any other cycle is still reported.
config.resolver.requireCycleIgnorePatterns.push(/^stores\/index\.ts$/);

// A phone app without the service's address would build, install, and then reach nobody. One without a
// new number would be refused by the stores.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (entries, options, ...rest) => {
  const isPhone = options.platform === 'ios' || options.platform === 'android';
  if (isPhone && !/^https?:\/\/[^/]+$/.test(process.env.EXPO_PUBLIC_WEB_ORIGIN ?? '')) {
    throw new Error(
      'A phone build needs the address of the service. Set EXPO_PUBLIC_WEB_ORIGIN to its scheme ' +
        'and host, without a trailing "/" (see .env.example).',
    );
  }
  if (isPhone && !options.dev && !/^[1-9]\d*$/.test(process.env.BUILD_NUMBER ?? '')) {
    throw new Error(
      'A release build needs BUILD_NUMBER, higher than that of the last upload (see .env.example).',
    );
  }
  const { transform } = await getTransformOptions(entries, options, ...rest);
  // A module runs when it is first used, not when it is imported: the first screen comes sooner.
  return { transform: { ...transform, inlineRequires: true } };
};

// A module that does something as it runs, or needs one that does, still runs when it is imported. The
// function behind `import()` only counts as such, and half of the app needs it.
const { customSerializer } = config.serializer;
const IMPORT_LATER = require.resolve('expo/src/async-require/asyncRequireModule.ts');
config.serializer.customSerializer = (entry, preModules, graph, options) => {
  const importLater = graph.dependencies.get(IMPORT_LATER);
  if (importLater) importLater.sideEffects = false;
  return customSerializer(entry, preModules, graph, options);
};

// `npm run dev`: the local service shares the bundler's port, and with it the app's origin.
if (process.env.WITH_LOCAL_SERVICE) {
  require('tsx/cjs');
  const { createService } = require('./service/createService.ts');
  const { isServiceRequest } = require('./service/isServiceRequest.ts');
  const { customerLine, startState } = require('./service/startState.ts');
  const service = createService({ log: true, startState, line: customerLine });

  config.server.enhanceMiddleware = (bundler) => async (request, response, next) => {
    if (!isServiceRequest(request.method, request.url)) return bundler(request, response, next);
    await service.ready();
    service.routing(request, response);
  };
}

module.exports = config;
