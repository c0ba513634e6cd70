export { type DraftKind, textDraft } from './kinds';
export { publishOnce, type Words } from './publishOnce';
export { useDraft } from './useDraft';
