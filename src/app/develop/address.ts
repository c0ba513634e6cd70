import type { Address } from './address.types';

export const address: Address = { openRoute: () => {} };
