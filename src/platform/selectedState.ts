import type { SelectedState } from './selectedState.types';

/** Tells screen readers which of several buttons is the chosen one. */
export const selectedState: SelectedState = (selected) => ({ 'aria-selected': selected });
