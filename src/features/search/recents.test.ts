/*
 * Checks that opened coins are kept in order and without repeats, whatever the store held before.
 */
import { storage } from '@/core/storage/storage';

import { addRecent, clearRecents, readRecents } from './recents';

const bitcoin = { id: 1, symbol: 'BTC', logo: 'b.png', usd: 7 };

// None of these holds a usable list: an empty store, broken JSON, a record and null.
it.each([undefined, 'no JSON', '{"id":1}', 'null'])(
  'keeps the opened coins, each once, after a store of %p',
  (stored) => {
    if (stored === undefined) clearRecents();
    else storage.set('recents', stored);
    addRecent(bitcoin);
    addRecent({ ...bitcoin, id: 2 });
    addRecent(bitcoin);
    expect(readRecents().map(({ id }) => id)).toEqual([1, 2]);
  },
);
