const path = require('node:path');

const config = require('../metro.config');
const resolveOnOneThread = require('react-native-reanimated/jest/resolver');

// There is no second thread: what has a way to do without takes it, as in unit tests.
const onOneThread = {
  'react-native-worklets': 'react-native-worklets/src/mock',
  './lastUpdateEventMap': './lastUpdateEventMap.web',
};
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  resolveOnOneThread(onOneThread[name] ?? name, {
    basedir: path.dirname(context.originModulePath),
    extensions: ['native'],
    defaultResolver: (request, { extensions }) =>
      resolveRequest({ ...context, preferNativePlatform: extensions.length > 0 }, request, platform),
  });

const { getModulesRunBeforeMainModule } = config.serializer;
config.serializer.getModulesRunBeforeMainModule = (entry) => [
  require.resolve('./native/index.ts'),
  ...getModulesRunBeforeMainModule(entry),
];

module.exports = config;
