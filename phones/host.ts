export type Reply = { status: number; headers: Record<string, string>; body: string };

/** What a phone gives its JavaScript engine, as far as Node has to stand in for it. */
export type Host = {
  os: 'android' | 'ios';
  language: 'fa' | 'en';
  /** The app's configuration as JSON, as a build holds it. */
  manifest: string;
  /** What the phone keeps from one start to the next. */
  stored: Map<string, unknown>;
  request: (method: string, url: string, headers: Record<string, string>, body?: string) => Promise<Reply>;
  connect: (
    url: string,
    tell: (event: 'open' | 'message' | 'close', text: string) => void,
  ) => Pick<WebSocket, 'send' | 'close'>;
  /** Runs the task when everything that is due has run. */
  afterTurn: (task: () => void) => void;
  fault: (what: string) => void;
  /** The page has been looked at: the faults since the last one are its own. */
  opened: (page: string) => void;
  finished: () => void;
};

declare global {
  var phone: Host;
}
