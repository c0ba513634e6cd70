import { CancellationToken, CANCELLED_RESULT, type CancelledResult, type RequestHandle } from './cancellation';

export enum RequestPriority {
  HIGH,
  NORMAL,
  LOW,
}

export type QueueLabel = 'GET' | 'POST' | 'DELETE' | 'PATCH' | 'FORM-POST' | 'FORM-PUT';

type QueuedTask<Result> = {
  /** `noteLife` tells that the answer is arriving. */
  execute: (noteLife: () => void) => Promise<Result>;
  method: QueueLabel;
  url: string;
  baseUrl: string;
  priority?: RequestPriority;
  /** It changes nothing: one that seems lost is asked once more. */
  isQuestion?: boolean;
};

type Entry = Required<QueuedTask<unknown>> & {
  id: string;
  queueTime: number;
  cancellationToken: CancellationToken;
  resolve: (value: unknown) => void;
  reject: (failure: unknown) => void;
  isRepeated?: boolean;
  /** Of this question's tries, those whose answer is arriving. */
  arriving: Set<Entry>;
};

const RATE_WINDOW = 1500;

const defaultConfig = {
  /** Slots: requests taken from the queue and neither settled nor silent. */
  maxConcurrentRequests: 5,
  /** A request is silent after so many milliseconds in which nothing of an answer has arrived. */
  silentAfter: 5000,
  /** Start delay of a request that is taken while another one holds a slot, in milliseconds. */
  delayBetweenRequests: 200,
  rateLimitEnabled: true,
  /** Starts in one rate window, which lasts 1.5 seconds. */
  requestsPerSecond: 5,
  priorityEnabled: true,
  enableLogging: false,
};
type QueueConfig = typeof defaultConfig;

const noStats = {
  totalRequests: 0,
  successfulRequests: 0,
  failedRequests: 0,
  cancelledRequests: 0,
  avgWaitTime: 0,
  avgExecutionTime: 0,
  maxConcurrentReached: 0,
  rateLimitDelayedRequests: 0,
};

const addToMean = (mean: number, sample: number, count: number) => (mean * (count - 1) + sample) / count;

const formatTime = (instant: number) => {
  const time = new Date(instant);
  return `${time.toLocaleTimeString('fa-IR', { hour12: false })}.${String(time.getMilliseconds()).padStart(3, '0')}`;
};

/** The queue that every request of the features waits in: so many at once, so many in a time, the urgent ones first. */
export class AdvancedRequestQueue {
  private static instance: AdvancedRequestQueue | undefined;

  static getInstance() {
    AdvancedRequestQueue.instance ??= new AdvancedRequestQueue();
    return AdvancedRequestQueue.instance;
  }

  private config: QueueConfig = { ...defaultConfig };
  private queue: Entry[] = [];
  private activeRequests = 0;
  /** They go on without a slot. Since when nothing has arrived, or Infinity: a slow answer is on its way after all. */
  private silentRequests = new Map<Entry, number>();
  private requestCounter = 0;
  private stats = { ...noStats };
  private startedRequests = 0;
  /** When the latest requests started, and when the delayed ones will: never decreasing. */
  private requestsTimestamps: number[] = [];
  private lastNow = 0;

  updateConfig(config: Partial<QueueConfig>) {
    Object.assign(this.config, config);
    this.log(() => ['Queue config updated:', this.config]);
  }

  getStats() {
    return { ...this.stats };
  }

  enqueue<Result>({
    priority = RequestPriority.NORMAL,
    isQuestion = false,
    ...task
  }: QueuedTask<Result>): RequestHandle<Result> {
    const cancelToken = new CancellationToken();
    const promise = new Promise<Result | CancelledResult>((resolve, reject) => {
      this.requestCounter += 1;
      const entry: Entry = {
        ...task,
        priority,
        isQuestion,
        id: `req_${this.requestCounter}`,
        queueTime: Date.now(),
        cancellationToken: cancelToken,
        resolve: resolve as Entry['resolve'],
        reject,
        arriving: new Set(),
      };
      this.stats.totalRequests += 1;
      this.logEntry(entry, () => `added to queue (Priority: ${RequestPriority[priority]})`);
      this.addByPriority(entry);
      cancelToken.onCancel(() => this.withdraw(entry));
    });
    this.logQueueStatus();
    this.processQueue();
    return { promise, cancelToken };
  }

  private addByPriority(entry: Entry) {
    const place = this.config.priorityEnabled ? this.queue.findIndex(({ priority }) => priority > entry.priority) : -1;
    this.queue.splice(place < 0 ? this.queue.length : place, 0, entry);
  }

  private withdraw(entry: Entry) {
    const place = this.queue.indexOf(entry);
    if (place < 0) return;
    this.queue.splice(place, 1);
    this.logEntry(entry, () => 'cancelled while in queue');
    this.resolveCancelledRequest(entry);
  }

  private resolveCancelledRequest(entry: Entry) {
    this.stats.cancelledRequests += 1;
    entry.resolve(CANCELLED_RESULT);
  }

  /** Starts at most one request. */
  private processQueue() {
    if (this.activeRequests >= this.config.maxConcurrentRequests) {
      if (this.queue.length) this.stats.maxConcurrentReached += 1;
      return;
    }
    const entry = this.queue.shift();
    if (!entry) return;

    const rateDelay = this.calculateRateLimitDelay();
    this.activeRequests += 1;
    const waited = Date.now() - entry.queueTime;
    this.startedRequests += 1;
    this.stats.avgWaitTime = addToMean(this.stats.avgWaitTime, waited, this.startedRequests);
    if (rateDelay > 0) this.logEntry(entry, () => `delayed by rate limiting for ${rateDelay}ms`);

    const startDelay = Math.max(rateDelay, this.activeRequests > 1 ? this.config.delayBetweenRequests : 0);
    setTimeout(() => void this.executeQueuedRequest(entry, waited + rateDelay), startDelay);
  }

  private calculateRateLimitDelay() {
    if (!this.config.rateLimitEnabled) return 0;
    const now = Date.now();
    // after the clock was set back, the recorded instants would hold up every request
    if (now < this.lastNow) this.requestsTimestamps = [];
    this.lastNow = now;
    this.requestsTimestamps = this.requestsTimestamps.filter((instant) => now - instant < RATE_WINDOW);

    const { requestsPerSecond } = this.config;
    const oldest = this.requestsTimestamps.at(-requestsPerSecond);
    if (this.requestsTimestamps.length < requestsPerSecond || oldest === undefined) {
      this.requestsTimestamps.push(now);
      return 0;
    }
    const release = oldest + RATE_WINDOW;
    this.stats.rateLimitDelayedRequests += 1;
    this.log(() => [`Rate limit reached. Next request will be sent after ${formatTime(release)}`]);
    this.requestsTimestamps.push(release);
    return release - now;
  }

  private async executeQueuedRequest(entry: Entry, waited: number) {
    this.logEntry(entry, () => `starting execution (waited: ${waited}ms)`);
    this.logQueueStatus();
    const listen = () => setTimeout(() => this.noteSilence(entry), this.config.silentAfter);
    let timer = listen();
    const noteLife = () => {
      clearTimeout(timer);
      timer = listen();
      entry.arriving.add(entry);
      if (this.silentRequests.has(entry)) this.silentRequests.set(entry, Infinity);
    };
    if (entry.cancellationToken.isCancelled) this.resolveCancelledRequest(entry);
    else await this.run(entry, noteLife);
    clearTimeout(timer);
    if (!this.silentRequests.delete(entry)) this.freeSlot();
  }

  private freeSlot() {
    this.activeRequests -= 1;
    this.logQueueStatus();
    this.processQueue();
    this.askForLost();
  }

  /** Where no other request is under way that could tell whether the network works. */
  private askForLost() {
    const [lost] = this.activeRequests ? [] : this.getLost();
    if (lost) this.repeat(lost);
  }

  private noteSilence(entry: Entry) {
    this.logEntry(entry, () => 'silent');
    const hasSlot = !this.silentRequests.has(entry);
    this.silentRequests.set(entry, Date.now());
    if (hasSlot) this.freeSlot();
    else this.askForLost();
  }

  /** The questions that seem to have got lost on the way, and were silent by then. */
  private getLost(then = Date.now()) {
    const isLost = ([entry, since]: [Entry, number]) => entry.isQuestion && !entry.isRepeated && since <= then;
    return [...this.silentRequests].filter(isLost).map(([entry]) => entry);
  }

  /** Asks once more. The first answer counts. */
  private repeat(entry: Entry) {
    entry.isRepeated = true;
    this.addByPriority({ ...entry });
    this.processQueue();
  }

  private async run(entry: Entry, noteLife: () => void) {
    const begun = Date.now();
    try {
      const value = await entry.execute(noteLife);
      const now = Date.now();
      this.stats.successfulRequests += 1;
      this.stats.avgExecutionTime = addToMean(this.stats.avgExecutionTime, now - begun, this.stats.successfulRequests);
      this.logEntry(entry, () => `completed (exec: ${now - begun}ms, total: ${now - entry.queueTime}ms)`);
      entry.resolve(value);
      this.getLost(begun).forEach((lost) => this.repeat(lost));
    } catch (failure) {
      this.stats.failedRequests += 1;
      this.logEntry(entry, () => {
        const message = (failure as Error | undefined)?.message || JSON.stringify(failure);
        return `failed (exec: ${Date.now() - begun}ms) - ${message}`;
      });
      entry.arriving.delete(entry);
      // the first try of a question gets no answer in time, the second one may be getting it
      if (!entry.arriving.size) entry.reject(failure);
    }
  }

  private log(line: () => unknown[]) {
    if (this.config.enableLogging) console.log(...line());
  }

  private logEntry({ method, baseUrl, url }: Entry, event: () => string) {
    this.log(() => [`[${formatTime(Date.now())}] ${method} ${baseUrl}${url} ${event()}`]);
  }

  private logQueueStatus() {
    this.log(() => {
      const waiting = (priority: RequestPriority) => this.queue.filter((entry) => entry.priority === priority).length;
      const { rateLimitEnabled, requestsPerSecond } = this.config;
      const rate = rateLimitEnabled ? `Rate: ${this.requestsTimestamps.length}/${requestsPerSecond} per sec` : '';
      return [
        `[${formatTime(Date.now())}] Queue Status: ${this.activeRequests} active, ${this.queue.length} waiting ` +
          `(High: ${waiting(RequestPriority.HIGH)}, Normal: ${waiting(RequestPriority.NORMAL)}, ` +
          `Low: ${waiting(RequestPriority.LOW)}) ${rate}`,
      ];
    });
  }
}

export const configureRequestQueue = (config: Partial<QueueConfig>) =>
  AdvancedRequestQueue.getInstance().updateConfig(config);
export const getRequestQueueStats = () => AdvancedRequestQueue.getInstance().getStats();
