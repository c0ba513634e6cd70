import { Centrifuge, type Subscription } from 'centrifuge';

import type { PriceTick } from '@/data/coins/priceTick';
import { webSocketURL } from '@/data/requests/addresses';
import { getUserAgent } from '@/data/requests/device';

import { WebSocketService } from './WebSocketService';

type PriceListener = (tick: PriceTick) => void;

/** The listeners are replaced, never changed: delivering a tick copies nothing. */
type Channel = { listeners: readonly PriceListener[]; subscription?: Subscription };

let client: Centrifuge | undefined;
let isCreating = false;
let holds = 0;
const channels = new Map<string, Channel>();

const isWanted = () => holds > 0 || channels.size > 0;

// The client reports failed connections and refused channels here and goes on by itself.
const ignore = () => {};

const subscribe = (name: string) => {
  const channel = channels.get(name);
  if (!client || !channel || channel.subscription) return;
  try {
    const subscription = client.getSubscription(name) ?? client.newSubscription(name);
    subscription.on('publication', ({ data }: { data: PriceTick }) => {
      channels.get(name)?.listeners.forEach((listener) => listener(data));
    });
    subscription.on('error', ignore);
    subscription.subscribe();
    channel.subscription = subscription;
  } catch {
    // the next listener of the channel tries again
  }
};

const unsubscribe = ({ subscription }: Channel) => {
  if (!subscription) return;
  try {
    subscription.unsubscribe();
    subscription.removeAllListeners();
    client?.removeSubscription(subscription);
  } catch {
    // a screen that closes has nothing to do about it
  }
};

const connect = async () => {
  if (client || isCreating) return;
  isCreating = true;
  try {
    const userAgent = await getUserAgent();
    if (!isWanted()) return;
    client = new Centrifuge(webSocketURL, {
      websocket: WebSocketService(userAgent),
      minReconnectDelay: 5000,
      maxReconnectDelay: 10_000,
      maxServerPingDelay: 10_000,
      timeout: 10_000,
    });
    client.on('error', ignore);
    client.connect();
    for (const name of channels.keys()) subscribe(name);
  } catch {
    // the next hold or listener tries again
  } finally {
    isCreating = false;
  }
};

const disconnectUnlessWanted = () => {
  if (isWanted()) return;
  client?.disconnect();
  client = undefined;
};

/** Keeps the one connection open until the returned operation is called. */
export const acquireRealtimeClient = () => {
  let isHeld = true;
  holds += 1;
  void connect();
  return () => {
    if (!isHeld) return;
    isHeld = false;
    holds -= 1;
    disconnectUnlessWanted();
  };
};

/** Hands every publication of the channel to the listener until the returned operation is called. */
export const subscribeToChannel = (name: string, listener: PriceListener) => {
  const channel = channels.get(name) ?? { listeners: [] };
  channels.set(name, channel);
  if (!channel.listeners.includes(listener)) channel.listeners = [...channel.listeners, listener];
  if (client) subscribe(name);
  else void connect();

  let isListening = true;
  return () => {
    if (!isListening) return;
    isListening = false;
    const current = channels.get(name);
    if (!current) return;
    current.listeners = current.listeners.filter((each) => each !== listener);
    if (current.listeners.length) return;
    channels.delete(name);
    unsubscribe(current);
    disconnectUnlessWanted();
  };
};
