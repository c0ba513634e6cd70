import { type DevelopPage, developPages } from './pages';

const asked = new URLSearchParams(location.search).get('develop');

/** `/?develop=icons` opens that page of the developer screen. */
export const startPage = asked && asked in developPages ? (asked as DevelopPage) : undefined;
