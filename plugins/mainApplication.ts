import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

const start = '    loadReactNative(this)\n';

const network = 'com.facebook.react.modules.network';

// Every client of React Native and its modules is made here. No two caches may stand in one folder: the clients share it.
const ownDispatcher = `    // of its own accord it sends five requests at a time to a server: those that hang would hold up all others
    val httpCache = okhttp3.Cache(java.io.File(cacheDir, "http-cache"), 10L * 1024 * 1024)
    ${network}.OkHttpClientProvider.setOkHttpClientFactory(${network}.OkHttpClientFactory {
      ${network}.OkHttpClientProvider.createClientBuilder()
        .cache(httpCache)
        .dispatcher(okhttp3.Dispatcher().apply { maxRequestsPerHost = 20 })
        .build()
    })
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
