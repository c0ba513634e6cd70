import { dropOldSuggestion, topicDraft } from './topicDraft';

const suggestion = { text: 'Gold rises.\nWhy?', title: 'Gold', categoryId: 4 };
const write = (text: string) => topicDraft.read({ text, suggestion });

test.each([
  ['the same text', write(suggestion.text), 'Gold'],
  ['other white space', write(' Gold rises.\n\nWhy? '), 'Gold'],
  ['a text that asks nothing any more', write('Gold rises. Why.'), undefined],
  ['a text that was begun as a guest', topicDraft.join(topicDraft.read(undefined), write(suggestion.text)), 'Gold'],
  ['two texts that have met', topicDraft.join(write(suggestion.text), write(suggestion.text)), undefined],
])('what was suggested for a text, and %s', (_case, draft, title) => {
  expect(dropOldSuggestion(draft).suggestion?.title).toBe(title);
});
