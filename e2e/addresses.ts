/** The browser build for the journeys is exported with this back-end as its host. */
export const BACKEND = 'http://localhost:8190';
export const APP = 'http://localhost:8191';
