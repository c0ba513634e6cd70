import type { PriceTick } from '@/data/coins/priceTick';

type Events = {
  [update: `coin_update_${number}`]: PriceTick;
  'topic:created': { topicCreated: unknown };
};

type EventBus = {
  on<Name extends keyof Events>(event: Name, listener: (data: Events[Name]) => void): void;
  off<Name extends keyof Events>(event: Name, listener: (data: Events[Name]) => void): void;
  emit<Name extends keyof Events>(event: Name, data: Events[Name]): void;
  /** Forgets every event whose name begins with the prefix. */
  clearAllListeners(prefix: string): void;
};

type Listener = (data: never) => void;

// A list is replaced, never changed, so that a listener which leaves during an emission disturbs nobody.
const listeners = new Map<string, readonly Listener[]>();

/** The app's one event bus: prices for the rows of a coin, news of the hub for its lists. */
export const CoinEventEmitter: EventBus = {
  on: (event: string, listener: Listener) => {
    listeners.set(event, [...(listeners.get(event) ?? []), listener]);
  },
  off: (event: string, listener: Listener) => {
    const left = listeners.get(event)?.filter((each) => each !== listener);
    if (left?.length) listeners.set(event, left);
    else listeners.delete(event);
  },
  emit: (event: string, data: never) => {
    listeners.get(event)?.forEach((listener) => listener(data));
  },
  clearAllListeners: (prefix) => {
    for (const event of listeners.keys()) if (event.startsWith(prefix)) listeners.delete(event);
  },
};
