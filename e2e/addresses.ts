// ports in a row; `npm run export:web` builds the first into the app
const port = Number(process.env.JOURNEY_PORT ?? 8190);

export const BACKEND = `http://localhost:${port}`;
export const APP = `http://localhost:${port + 1}`;
export const BENCH_APP = `http://localhost:${port + 2}`;
