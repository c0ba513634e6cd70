import { getTime } from './clock';

export const addFault = (error: unknown) =>
  phone.fault(error instanceof Error ? (error.stack ?? error.message) : String(error));

type Emitter = { emit: (event: string, body: unknown) => void };
const callable = new Map<string, () => Emitter>();
/** Tells the JavaScript side of React Native's modules that something has happened. */
export const emit = (event: string, body: unknown) => callable.get('RCTDeviceEventEmitter')?.().emit(event, body);

type Task = { isLive: boolean };
type Callback = (didTimeout: boolean) => unknown;
const schedule = (callback: Callback): Task => {
  const task = { isLive: true };
  const run = (next: Callback) =>
    setTimeout(() => {
      const rest = task.isLive && next(false);
      if (typeof rest === 'function') run(rest as Callback);
    }, 0);
  run(callback);
  return task;
};

Object.assign(globalThis, {
  jest: {}, // the animation library then does without its native side
  nativeLoggingHook: () => {},
  nativeRuntimeScheduler: {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_scheduleCallback: (_priority: number, callback: Callback) => schedule(callback),
    unstable_cancelCallback: (task: Task) => {
      task.isLive = false;
    },
    unstable_shouldYield: () => false,
    unstable_requestPaint: () => {},
    unstable_now: getTime,
    unstable_getCurrentPriorityLevel: () => 3,
  },
  RN$Bridgeless: true,
  RN$enableMicrotasksInReact: true,
  RN$isRuntimeReady: () => true,
  RN$inExceptionHandler: () => false,
  RN$hasHandledFatalException: () => false,
  RN$notifyOfFatalException: () => {},
  RN$registerCallableModule: (name: string, load: () => Emitter) => void callable.set(name, load),
  // what is thrown anywhere, and what makes a page or a section give way to its error text
  RN$handleException: (error: unknown) => {
    addFault(error);
    return true;
  },
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ NativeProps: {}, Commands: {}, Constants: {} }),
  __nativeComponentRegistry__hasComponent: () => true,
});
