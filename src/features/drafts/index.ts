export { readDraft } from './drafts';
export { type DraftKind, dropSent, textDraft } from './kinds';
export { useDraft } from './useDraft';
export { useWriter } from './useWriter';
