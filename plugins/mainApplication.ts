import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

const start = '    loadReactNative(this)\n';
const setUp = '    setUpHttpClients(this)\n';

/** Puts the app's HTTP clients in the place of React Native's. */
const withOwnHttpClients: ConfigPlugin = (config) =>
  withMainApplication(config, (mod) => {
    const { path: application, contents } = mod.modResults;
    const name = 'HttpClients.kt';
    const clients = readFileSync(path.join(mod.modRequest.projectRoot, 'plugins', name), 'utf8');
    // both stand in the app's package, whatever its name
    const [ownPackage = ''] = contents.split('\n');
    writeFileSync(path.join(path.dirname(application), name), clients.replace(/^package .*/, ownPackage));
    if (contents.includes(setUp)) return mod;
    if (!contents.includes(start)) throw new Error('MainApplication has no place for its HTTP clients');
    mod.modResults.contents = contents.replace(start, setUp + start);
    return mod;
  });

export default withOwnHttpClients;
