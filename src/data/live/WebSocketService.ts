/** The platform's WebSocket, introducing itself to the price server as this app. */
export const WebSocketService = (userAgent: string) =>
  class extends WebSocket {
    constructor(address: string, protocols: string | string[] = 'centrifuge-json') {
      // @ts-expect-error phones send these headers; browsers, whose type this is, send their own
      super(address, protocols, { headers: { 'User-Agent': userAgent } });
    }
  };
