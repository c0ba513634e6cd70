/*
 * Times putting requests into the queue and cancelling them, against creating and resolving as
 * many plain promises. One measured call does 200 rounds of 50 requests.
 */
import { AdvancedRequestQueue, RequestPriority } from '@/data/requests/queue';

import { compare } from '../measure';

const WAITING = 50;
const ROUNDS = 200;
const priorities = [RequestPriority.LOW, RequestPriority.NORMAL, RequestPriority.HIGH];
const task = { url: '/market', baseUrl: '', method: 'GET', execute: async () => undefined } as const;

const repeat = (work: () => void) => () => {
  for (let round = 0; round < ROUNDS; round++) work();
};

export const measureQueue = () => {
  const throughTheQueue = repeat(() => {
    const queue = new AdvancedRequestQueue();
    // none starts: what is measured is the queue, not its timers
    queue.updateConfig({ maxConcurrentRequests: 0 });
    // Low, normal and high take turns, so the queue has to place each request among waiting ones
    // of other priorities.
    const handles = Array.from({ length: WAITING }, (_, index) =>
      queue.enqueue({ ...task, priority: priorities[index % 3] }),
    );
    // With no request allowed to start, cancelling is what ends them.
    for (const { cancelToken } of handles) cancelToken.cancel();
  });
  const plainPromises = repeat(() => {
    const waiting: ((value: unknown) => void)[] = [];
    for (let index = 0; index < WAITING; index++) void new Promise((resolve) => waiting.push(resolve));
    for (const resolve of waiting) resolve(undefined);
  });
  compare(`${WAITING * ROUNDS} requests through the queue`, throughTheQueue, 'plain promises', plainPromises);
};
