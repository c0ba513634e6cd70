export { type DraftKind, textDraft } from './kinds';
export { isNewer, publishOnce, type Words } from './publishOnce';
export { useDraft } from './useDraft';
