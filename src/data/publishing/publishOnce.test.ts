import { onlineManager } from '@tanstack/react-query';

import { UnknownOutcome } from './lostAnswer';
import { noteNewestId, type Place } from './place';
import { FormerVersionArrived, publishOnce } from './publishOnce';
import { forgetWriting } from './writing';

// nobody waits here for a network that is to lose all questions
beforeAll(() => jest.useFakeTimers({ doNotFake: ['setImmediate'] }));
afterAll(() => jest.useRealTimers());

type Text = { id: number; words: string; isOwn: boolean };

const PAGE = 3;
let nextId = 100;

/** What is sent on a line on which nothing moves. */
const hang = () => new Promise((resolve) => setTimeout(resolve, 20_000, { status: 0, message: '', hasTimedOut: true }));

/** A writer at a place which others use too. Each step is a word or two; a press tells what the writer is told. */
const write = async (steps: string, { hasVersions = false, rewrites = false, hasList = false } = {}) => {
  const texts: Text[] = [];
  let isOffline = false;
  let isDead = false;
  let isMute = false;
  let isSlow = false;
  let isHasty = false;
  let isListLate = false;
  const late = Promise.withResolvers<void>();
  let words = 'Good morning';
  const add = (text: string, isOwn: boolean) => texts.unshift({ id: nextId++, words: text, isOwn });
  const place: Place<Text> = {
    subject: `place ${nextId}`,
    kind: 'message',
    getPage: async (_page, oldest) => {
      if (isSlow) await late.promise;
      if (isHasty) await new Promise((resolve) => setTimeout(resolve, 500));
      if (isOffline) throw { status: 0, message: '' };
      if (isDead || isMute) throw await hang();
      const start = oldest ? texts.findIndex(({ id }) => id === oldest.id) + 1 : 0;
      return texts.slice(start, start + PAGE);
    },
    readOwn: (text) => {
      if (!text.isOwn) return undefined;
      return rewrites ? text.words.replace('🙏🙏', '') : text.words;
    },
    rewrites,
  };
  const press = async (fault: string) => {
    const send = async () => {
      // the app was ended before it was told anything
      if (fault === 'ended') return new Promise<never>(() => add(words.trim(), true));
      if (isDead) throw await hang();
      if (fault === 'refused') throw { status: 400, message: 'No' };
      if (fault !== 'lost') add(words.trim(), true);
      if (fault) throw { status: fault === 'failed' ? 503 : 0, message: '' };
      return { id: texts[0]!.id };
    };
    const renewList = async () => {
      if (isListLate) await late.promise;
      return !isOffline;
    };
    try {
      const text = words.trim();
      await publishOnce({ place, words, text, send, hasVersions, renewList: hasList ? renewList : undefined });
      return 'published';
    } catch (failure) {
      if (failure instanceof UnknownOutcome) return 'unknown';
      return failure instanceof FormerVersionArrived ? 'former' : 'failed';
    }
  };

  const told: string[] = [];
  for (const step of steps.split(', ')) {
    const [name, detail = ''] = step.split(': ');
    if (name === 'offline') isOffline = true;
    if (name === 'online') isOffline = false;
    if (name === 'dead' || name === 'alive') isDead = name === 'dead';
    // texts are taken, but no question is answered
    if (name === 'mute') isMute = true;
    if (name === 'slow list') isListLate = true;
    if (name === 'no network' || name === 'network') onlineManager.setOnline(name === 'network');
    if (name === 'others') for (let count = 0; count < Number(detail); count += 1) add('Good morning', false);
    if (name === 'phone') add(detail, true);
    if (name === 'change') words = detail;
    if (name === 'type') {
      forgetWriting(place);
      isSlow = detail === 'fast';
      isHasty = detail === 'a word';
      const note = noteNewestId(place);
      if (isSlow || isHasty) isSlow = isHasty = false;
      else await note;
    }
    if (name === 'late page') {
      late.resolve();
      await new Promise(setImmediate);
    }
    if (name === 'reopen') await noteNewestId(place);
    if (name === 'press' && detail === 'ended') {
      void press(detail);
      await new Promise(setImmediate);
    } else if (name === 'press') {
      const outcome = press(detail);
      await jest.advanceTimersByTimeAsync(25_000);
      told.push(await Promise.race([outcome, new Promise<string>((resolve) => setImmediate(resolve, 'nothing'))]));
    }
  }
  return [told.join(', '), texts.filter(({ isOwn }) => isOwn).length];
};

// "lost": on the way there; "answer lost": on the way back
test.each([
  ['all goes well', 'type, press', 'published', 1],
  ['refused', 'type, press: refused', 'failed', 0],
  ['refused, then taken', 'type, press: refused, press', 'failed, published', 1],
  ['lost on the way there', 'type, press: lost, press', 'failed, published', 1],
  ['without a network', 'type, offline, no network, press: lost, network, online, press', 'failed, published', 1],
  ['lost on the way back', 'type, press: answer lost', 'published', 1],
  ['lost on the way back of a server that has broken down', 'type, press: failed', 'published', 1],
  ['the same words as yesterday', 'phone: Good morning, others: 1, type, press: lost', 'failed', 1],
  ['… sent before it was known what is there', 'phone: Good morning, type: a word, press: lost', 'failed', 1],
  ['… and nothing could be asked before', 'phone: Good morning, offline, type, online, press: lost', 'unknown', 1],
  ['… or that came late', 'phone: Good morning, offline, type, online, press: lost, press', 'unknown, published', 2],
  ['the same words twice on purpose', 'type, press, type, press: lost, press', 'published, failed, published', 2],
  ['… written while the first were on their way', 'type, press, press: lost', 'published, failed', 1],
  ['… after an answer got lost', 'type, press: answer lost, press: lost', 'published, failed', 1],
  ['other words from a second phone', 'type, phone: Hello, press: answer lost, phone: Bye', 'published', 3],
  ['… and nothing of this one', 'type, phone: Hello, press: lost', 'failed', 1],
  [
    'more than a page of others in between',
    'type, offline, press: answer lost, others: 7, online, press',
    'unknown, published',
    1,
  ],
  ['more than can be read back', 'type, offline, press: lost, others: 16, online, press: lost', 'unknown, unknown', 0],
  ['… but less since the writer came back', 'type, others: 16, reopen, press: answer lost', 'published', 1],
  ['again after a restart', 'type, offline, press: answer lost, online, reopen, press', 'unknown, published', 1],
  ['… though the first had not arrived', 'type, offline, press: lost, online, reopen, press', 'unknown, published', 1],
  ['… in the middle of sending', 'type, press: ended, reopen, press', 'published', 1],
  ['… and nobody can tell', 'type, press: ended, offline, press, online, press', 'unknown, published', 1],
  [
    'typed faster than the place answers',
    'type: fast, press: answer lost, late page, press: lost',
    'unknown, unknown',
    1,
  ],
  ['on a dead line', 'type, dead, press, press, press, alive, press', 'unknown, unknown, unknown, published', 1],
  [
    '… and another text there',
    'type, dead, press, change: Hello, press, alive, press',
    'unknown, unknown, published',
    1,
  ],
  ['no words, only what stands beside them', 'change: , type, press: ended, reopen, press', 'published', 1],
  ['a blank at the end', 'change: Hello , type, press: answer lost', 'published', 1],
  ['other signs without letters', 'phone: ❤️❤️, type, phone: ❤️❤️, change: 👍👍, press: lost', 'failed', 2],
  [
    'a sign-in that had ended at the second press',
    'type, offline, press: answer lost, press: refused, online, press',
    'unknown, failed, published',
    1,
  ],
  ['a changed message', 'type, offline, press: answer lost, online, change: Hello, press', 'unknown, published', 2],
])('%s', async (_case, steps, told, arrived) => {
  expect(await write(steps)).toEqual([told, arrived]);
});

test.each([
  ['it had arrived', 'type, offline, press: answer lost, online, change: Hello, press', 'unknown, former', 1],
  [
    '… and is wanted as well',
    'type, offline, press: answer lost, online, change: Hello, press, press',
    'unknown, former, published',
    2,
  ],
  ['it had not', 'type, press: lost, change: Hello, press', 'failed, published', 1],
  ['no question is answered', 'type, mute, press: lost, change: Hello, press', 'unknown, published', 1],
])('a text with versions, changed after a lost answer: %s', async (_case, steps, told, arrived) => {
  expect(await write(steps, { hasVersions: true })).toEqual([told, arrived]);
});

test.each([
  ['nothing came', 'press: lost', 'failed', 0],
  ['something came, and is wanted again', 'press: answer lost, press', 'unknown, published', 2],
  ['something came, and nobody had seen it', 'offline, press: answer lost, online, press', 'unknown, unknown', 1],
  ['another text is next', 'press: answer lost, change: Hello, press', 'unknown, published', 2],
])(
  'where texts are rewritten, one that lost its answer is not taken for another: %s',
  async (_case, steps, told, arrived) => {
    expect(await write(`change: 🙏🙏, type, ${steps}`, { rewrites: true })).toEqual([told, arrived]);
  },
);

// nothing tells what was there before the text, unless a step says so
test.each([
  ['it is there', 'offline, type, online, press: answer lost, press', 'unknown, published', 2],
  ['it can not be renewed', 'offline, type, press: answer lost, press, press: lost', 'unknown, unknown, unknown', 1],
  [
    '… and is there at the second try',
    'offline, type, press: lost, online, press, press',
    'unknown, unknown, published',
    1,
  ],
  ['it is on its way', 'offline, type, online, slow list, press: answer lost, press', 'unknown, unknown', 1],
  ['… and comes', 'offline, type, online, slow list, press: answer lost, late page, press', 'unknown, published', 2],
  [
    'the text is found at the second press',
    'type, offline, press: answer lost, online, press',
    'unknown, published',
    1,
  ],
  ['another text is next', 'offline, type, press: answer lost, change: Hello, online, press', 'unknown, published', 2],
])('whoever is told to look at a list may send a text again when %s', async (_case, steps, told, arrived) => {
  expect(await write(steps, { hasList: true })).toEqual([told, arrived]);
});

test.each([
  ['the third press sends it', 'press, press', 'unknown, published', 1],
  ['… and is refused', 'press, press: refused, press', 'unknown, failed, published', 1],
  ['… and gets no answer either', 'press, press: lost, press, press', 'unknown, unknown, unknown, published', 1],
  ['another text is sent at once', 'change: Hello, press', 'published', 1],
])('where texts are taken but the list hangs, %s', async (_case, steps, told, arrived) => {
  const outcome = await write(`type, mute, slow list, press: lost, ${steps}`, { hasList: true });
  expect(outcome).toEqual([`unknown, ${told}`, arrived]);
});

test('a text that reads otherwise is in question until its writer could see it', async () => {
  const steps = 'change: 🙏🙏, type, press: answer lost, press, press';
  expect(await write(`slow list, ${steps}`, { rewrites: true, hasList: true })).toEqual([
    'unknown, unknown, published',
    2,
  ]);
  expect(await write(steps, { rewrites: true, hasList: true })).toEqual(['unknown, published, published', 3]);
});
