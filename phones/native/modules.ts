import { version as nitroVersion } from 'react-native-nitro-modules/package.json';

import { answer, answerAnything } from './answers';
import { duringRequest, getTime } from './clock';
import { RNSkiaModule } from './drawing';
import { emit } from './engine';
import { NativeDOMCxx, size } from './views';

const constants = (values: object) => ({ getConstants: () => values });

const { stored } = phone;
const storage = {
  set: (key: string, value: unknown) => void stored.set(key, value),
  getString: (key: string) => stored.get(key),
  getNumber: (key: string) => stored.get(key),
  getBoolean: (key: string) => stored.get(key),
  contains: (key: string) => stored.has(key),
  remove: (key: string) => stored.delete(key),
  getAllKeys: () => [...stored.keys()],
};
const hybrids: Record<string, object> = { MMKVFactory: answerAnything({ createMMKV: () => answerAnything(storage) }) };

type Headers = Record<string, string>;
const send = async (id: number, method: string, url: string, headers: Headers, data?: { string?: string }) => {
  try {
    const { status, headers: received, body } = await duringRequest(phone.request(method, url, headers, data?.string));
    emit('didReceiveNetworkResponse', [id, status, received, url]);
    emit('didReceiveNetworkData', [id, body]);
    emit('didCompleteNetworkResponse', [id, null, false]);
  } catch (error) {
    emit('didCompleteNetworkResponse', [id, String(error), false]);
  }
};
let lastRequest = 0;
type Request = { method: string; url: string; headers: Headers; data?: { string?: string } };
const networking = {
  android: (method: string, url: string, id: number, headers: [string, string][], data?: { string?: string }) =>
    void send(id, method, url, Object.fromEntries(headers), data),
  ios: ({ method, url, headers, data }: Request, tellId: (id: number) => void) => {
    const id = ++lastRequest;
    tellId(id);
    void send(id, method, url, headers, data);
  },
};

const sockets = new Map<number, ReturnType<typeof phone.connect>>();
const connect = (url: string, _protocols: unknown, _options: unknown, id: number) => {
  const events = { open: 'websocketOpen', message: 'websocketMessage', close: 'websocketClosed' };
  const tell = (event: keyof typeof events, text: string) =>
    emit(events[event], { id, type: 'text', data: text, protocol: '', code: 1000, reason: '' });
  sockets.set(id, phone.connect(url, tell));
};

const window = { ...size, scale: 3, fontScale: 1 };
const network = { type: 'wifi', isConnected: true, isInternetReachable: true, details: {} };

/** React Native's modules. What is not listed answers nothing. */
const modules: Record<string, object> = {
  NativeDOMCxx,
  RNSkiaModule,
  PlatformConstants: constants({ Version: 35, osVersion: '18.0', interfaceIdiom: 'phone', reactNativeVersion: {} }),
  DeviceInfo: constants({ Dimensions: { window, screen: window } }),
  RNCSafeAreaContext: constants({
    initialWindowMetrics: { frame: { x: 0, y: 0, ...size }, insets: { top: 24, right: 0, bottom: 0, left: 0 } },
  }),
  SourceCode: constants({ scriptURL: 'file:///index.bundle' }),
  I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true }),
  AppState: constants({ initialAppState: 'active' }),
  Appearance: { getColorScheme: () => 'light' },
  StatusBarManager: constants({ HEIGHT: 24 }),
  NativeMicrotasksCxx: { queueMicrotask: (task: () => void) => void Promise.resolve().then(task) },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (task: (deadline: object) => void) =>
      setTimeout(() => task({ didTimeout: false, timeRemaining: () => 40 }), 1),
  },
  NativePerformanceCxx: { now: getTime },
  IntentAndroid: { getInitialURL: answer(null) },
  LinkingManager: { getInitialURL: answer(null) },
  RNCNetInfo: { getCurrentState: answer(network) },
  Networking: { sendRequest: networking[phone.os] },
  WebSocketModule: {
    connect,
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
  },
  NitroModules: {
    install: () => {
      const proxy = {
        version: nitroVersion,
        createHybridObject: (name: string) => (hybrids[name] ??= answerAnything()),
      };
      Object.assign(globalThis, { NitroModulesProxy: answerAnything(proxy) });
    },
  },
};

const ready = new Map<string, object>();
const findModule = (name: string) => {
  if (/^(Expo|EX)/.test(name)) return null;
  const found = ready.get(name) ?? answerAnything({ getConstants: () => ({}), ...modules[name] });
  ready.set(name, found);
  return found;
};
Object.assign(globalThis, {
  __turboModuleProxy: findModule,
  nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(String(name)) }),
});
