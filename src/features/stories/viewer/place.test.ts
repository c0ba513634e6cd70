import { readStoryGroups } from '../models';
import { openAt, type Place, step } from './place';

const groups = readStoryGroups([
  { id: 1, stories: [{ id: 11, seen_by_user: true }, { id: 12, seen_by_user: true }, { id: 13 }] },
  {
    id: 2,
    stories: [
      { id: 21, seen_by_user: true },
      { id: 22, seen_by_user: true },
    ],
  },
]);

it('opens each group at its first new story, else at its first', () => {
  expect(openAt(groups, 1)).toEqual({ group: 1, stories: [2, 0] });
});

it.each<[string, Place, 1 | -1, Place | undefined]>([
  ['forward in a group', { group: 1, stories: [2, 0] }, 1, { group: 1, stories: [2, 1] }],
  ['back in a group', { group: 0, stories: [2, 0] }, -1, { group: 0, stories: [1, 0] }],
  ['on to the next group', { group: 0, stories: [2, 1] }, 1, { group: 1, stories: [2, 1] }],
  ['back to the group before, where it was left', { group: 1, stories: [2, 0] }, -1, { group: 0, stories: [2, 0] }],
  ['out at the end', { group: 1, stories: [2, 1] }, 1, undefined],
  ['out at the beginning', { group: 0, stories: [0, 0] }, -1, undefined],
])('steps %s', (_way, place, by, next) => {
  expect(step(groups, place, by)).toEqual(next);
});
