/**
 * Lets Metro bundle this folder with sources from the whole repository: '@/' leads to src, and
 * './realtime', whichever file imports it, to the module here.
 */
const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const root = path.resolve(__dirname, '../..');
config.watchFolders = [root];
config.resolver.nodeModulesPaths = [path.join(root, 'node_modules')];
config.resolver.resolveRequest = (context, name, platform) => {
  // the measurement of live prices plays the server itself
  const file = name === './realtime' ? path.join(__dirname, 'realtime') : name.replace(/^@\//, `${root}/src/`);
  return context.resolveRequest(context, file, platform);
};

module.exports = config;
