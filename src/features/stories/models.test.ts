/*
 * Feeds readStoryGroups with damaged replies and checks that the sound parts survive.
 */
import { readStoryGroups } from './models';

const story = { id: 1, image_url: 'https://a.test/1', link: 'https://a.test', post_id: '7', seen_by_user: true };
const group = { id: 'academy', title: 'Academy', image_url: '', color: '#4f46e5', has_unseen_story: true };

test('spoilt stories cost only themselves', () => {
  // The first five have no usable id and are dropped. The last has one, so it stays with its bad
  // fields emptied or left out.
  const spoilt = [
    null,
    'story',
    {},
    { id: ' ' },
    { id: {} },
    { id: 2, image_url: 'none', link: [], link_text: 5, post_id: null },
  ];
  // The null and the group without an id vanish; group 4 stays, with defaults for its bad fields.
  const [read, ...others] = readStoryGroups([
    { ...group, stories: [story, ...spoilt] },
    null,
    { ...group, id: undefined },
    { id: 4, title: {}, color: null, has_unseen_story: 'no', stories: {} },
  ]);
  expect(read).toEqual({ ...group, stories: [story, { id: 2, image_url: '', seen_by_user: false }] });
  expect(others).toMatchObject([{ id: 4, title: '', has_unseen_story: false, stories: [] }]);
});

// A reply that is no list, or a list without records, gives an empty list and does not throw.
test.each([[null], [{ status: 'success' }], ['none']])('%j holds no groups', (reply) => {
  expect(readStoryGroups(reply)).toEqual([]);
});
