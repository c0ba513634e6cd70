/**
 * Leaves the start page unset wherever the web variant isn't picked.
 */
export const startPage = undefined;
