import { answer, answerAnything } from './answers';

type Listener = (...args: unknown[]) => void;

class EventEmitter {
  #listeners = new Map<string, Set<Listener>>();
  addListener = (event: string, listener: Listener) => {
    const listeners = this.#listeners.get(event) ?? new Set();
    this.#listeners.set(event, listeners.add(listener));
    return { remove: () => listeners.delete(listener) };
  };
  removeListener = (event: string, listener: Listener) => this.#listeners.get(event)?.delete(listener);
  removeAllListeners = (event: string) => this.#listeners.delete(event);
  emit = (event: string, ...args: unknown[]) => this.#listeners.get(event)?.forEach((listener) => listener(...args));
  listenerCount = (event: string) => this.#listeners.get(event)?.size ?? 0;
}
class SharedObject extends EventEmitter {
  release = () => {};
}

const secrets = new Map<string, string>();
const modules: Record<string, object> = {
  ExponentConstants: {
    manifest: phone.manifest,
    executionEnvironment: 'bare',
    statusBarHeight: 24,
    getWebViewUserAgentAsync: answer('Phone'),
  },
  ExpoSecureStore: {
    getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
    setValueWithKeySync: (value: string, key: string) => void secrets.set(key, value),
  },
};

const absent = [
  'EXDevLauncher',
  'ExpoGo',
  'ExpoUpdates',
  'ExpoDevMenu',
  'ExpoDomWebViewModule',
  'ExpoObserve',
  'ExpoAppMetrics',
];
const ready = new Map<string, object>();
const findModule = (name: string) => {
  if (absent.includes(name)) return undefined;
  const found = ready.get(name) ?? answerAnything(Object.assign(new EventEmitter(), modules[name]));
  ready.set(name, found);
  return found;
};

Object.assign(globalThis, {
  expo: {
    EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    NativeModule: EventEmitter,
    uuidv4: () =>
      'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replaceAll('x', () => Math.floor(Math.random() * 16).toString(16)),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: new Proxy({}, { has: () => true, get: (_, name) => findModule(String(name)) }),
  },
});
