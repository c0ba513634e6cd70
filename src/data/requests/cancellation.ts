/** A one-way flag with which a caller withdraws a request. `cancel` may be handed on by itself. */
export class CancellationToken {
  private callbacks: (() => void)[] = [];
  private cancelled = false;

  get isCancelled() {
    return this.cancelled;
  }

  cancel = () => {
    if (this.cancelled) return;
    this.cancelled = true;
    const callbacks = this.callbacks;
    this.callbacks = [];
    callbacks.forEach((callback) => callback());
  };

  onCancel = (callback: () => void) => {
    if (this.cancelled) callback();
    else this.callbacks.push(callback);
  };
}

/** What a withdrawn request completes with; it does not fail. */
export const CANCELLED_RESULT = {
  cancelled: true,
  message: 'Request cancelled',
  data: null,
  meta: undefined,
  status: 'cancelled',
} as const;
export type CancelledResult = typeof CANCELLED_RESULT;

export type RequestHandle<Result> = { promise: Promise<Result | CancelledResult>; cancelToken: CancellationToken };
