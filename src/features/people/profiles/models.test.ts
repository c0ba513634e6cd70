import { readActivity, readPublicProfile } from './models';

it.each([
  [{ post_id: 7, action_type: 'like' }, '["action",7,"like",null,null]'],
  [{ post_id: 7, id: 3, acting_user_id: 2, created_at: 'x' }, '["action",7,null,2,"x"]'],
  [{ id: 3 }, 'legacy:3'],
  [{ post_url: '/t/1' }, '["url","/t/1",null,null,null]'],
  [{ title: 'x' }, undefined],
  [null, undefined],
])('knows an activity of %j as %s', (row, key) => {
  expect(readActivity(row)?.key).toBe(key);
});

it.each([
  [
    { users: { username: 'sara', name: '  ' }, user_summary: { is_followed: 'true' } },
    { name: 'sara', isFollowed: false, canFollow: true },
  ],
  [
    { users: { username: 'sara', avatar: { 188: 'https://a/s.png' } } },
    { avatar: 'https://a/s.png', canFollow: false },
  ],
  [
    { users: { username: 'sara' }, user_summary: { total_followers: '1500', post_count: null } },
    { followers: 1500, posts: undefined },
  ],
])('reads the profile %j', (reply, profile) => {
  expect(readPublicProfile(reply)).toMatchObject(profile);
});
