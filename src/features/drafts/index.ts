export { type DraftKind, textDraft } from './kinds';
export { useDraft } from './useDraft';
