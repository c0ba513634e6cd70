import { markStorySeen, type StoryGroup } from './models';

const group = (id: number, stories: StoryGroup['stories']): StoryGroup => ({
  id,
  title: '',
  image_url: '',
  color: '',
  has_unseen_story: true,
  stories,
});

test('a group is seen with its last story, whatever type the ids have', () => {
  const groups = [
    group(1, [
      { id: 7, image_url: '', seen_by_user: false },
      { id: 8, image_url: '', seen_by_user: true },
    ]),
    group(2, [{ id: 9, image_url: '' }]),
  ];
  const marked = markStorySeen(groups, '7');
  expect(marked[0]?.stories[0]?.seen_by_user).toBe(true);
  expect(marked.map((each) => each.has_unseen_story)).toEqual([false, true]);
  expect(groups[0]?.stories[0]?.seen_by_user).toBe(false);
});
