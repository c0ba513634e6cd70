import type { SelectedState } from './selectedState.types';

/** Browsers know a chosen button as a pressed one. */
export const selectedState: SelectedState = (selected) => ({ 'aria-pressed': selected }) as object;
