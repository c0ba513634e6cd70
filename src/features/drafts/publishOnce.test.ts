import { publishOnce } from './publishOnce';

/** A server with the words that have arrived, on a network that loses the given answers: "s"ending's, "f"inding's. */
const publishTwice = async (lost: string, status = 0) => {
  const arrived: string[] = [];
  const answer = <Reply>(step: string, reply: Reply) => {
    if (!lost.startsWith(step)) return Promise.resolve(reply);
    lost = lost.slice(1);
    return Promise.reject({ status, message: '' });
  };
  const press = () =>
    publishOnce({
      subject: 'bitcoin',
      words: { title: '', text: 'Words' },
      send: () => {
        if (status < 400 || !lost) arrived.push('Words');
        return answer('s', 'sent');
      },
      find: ({ text }) => answer('f', arrived.includes(text) ? 'found' : undefined),
    }).catch(() => 'failed');
  return [await press(), await press(), arrived.length];
};

test.each([
  ['no answer is lost', '', 0, ['sent', 'sent', 2]],
  ['one answer is lost', 's', 0, ['found', 'sent', 2]],
  ['nothing can be asked either', 'sf', 0, ['failed', 'found', 1]],
  ['the network stays bad', 'sff', 0, ['failed', 'failed', 1]],
  ['the server refuses', 's', 400, ['failed', 'sent', 1]],
])('when %s', async (_case, lost, status, outcome) => {
  expect(await publishTwice(lost, status)).toEqual(outcome);
});
