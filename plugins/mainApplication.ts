import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

const start = '    loadReactNative(this)\n';

const ownDispatcher = `    // of its own accord it sends five requests at a time to a server: those that hang would hold up all others
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder(this)
        .dispatcher(okhttp3.Dispatcher().apply { maxRequestsPerHost = 20 })
        .build()
    }
`;

/** Leaves the queue of requests to the app. */
const withOwnDispatcher: ConfigPlugin = (config) =>
  withMainApplication(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(ownDispatcher)) return mod;
    if (!contents.includes(start)) throw new Error('MainApplication has no place for its HTTP client');
    mod.modResults.contents = contents.replace(start, ownDispatcher + start);
    return mod;
  });

export default withOwnDispatcher;
