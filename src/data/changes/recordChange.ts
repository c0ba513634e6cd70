import type { Query, QueryKey } from '@tanstack/react-query';

import { queryClient } from '../cache/queryClient';
import { isRetryableRequestError } from '../requests/errors';
import { currentSession } from '../session/owner';
import { perSession } from '../session/perSession';
import { lookBriefly } from './sendAndCheck';
import { endChange, showChange } from './shownChanges';

type Kind<Id, Value> = {
  name: string;
  /**
   * Any cached record as it is with the value; the same object when it is another one or has the value already. Records
   * of other kinds may have the same id and, some day, the same mark: a further field tells them apart.
   */
  show: (record: object, id: Id, value: Value) => object;
  send: (id: Id, value: Value) => Promise<unknown>;
  /** Whether the request turns round what the server holds: such a one is never sent on a guess. */
  toggles?: (id: Id) => boolean;
  /** What the server holds. Fails when it does not tell. */
  ask: (id: Id) => Promise<Value>;
  /** Lists that gain or lose rows by it, and totals that count it. They ask anew when they are next opened. */
  alsoChanges?: QueryKey[];
};

type Press<Id, Value> = {
  id: Id;
  /** As the press found it. */
  former: Value;
  value: Value;
};

type Run<Id, Value> = { last: Press<Id, Value>; holders: Set<Query> };

/**
 * Gives the function by which users change one thing about records of a kind: whom they follow, what they like. A press
 * shows at once wherever the record is cached, and is undone only when the server does not hold it in the end. Presses on
 * one record are sent one after the other: the first gets the outcome of them all, what the server holds or why it does
 * not, the others get undefined.
 */
export const createRecordChange = <Id, Value extends string | boolean | null>(kind: Kind<Id, Value>) => {
  const getKey = (id: Id) => `${kind.name} ${JSON.stringify(id)}`;
  const getRuns = perSession(() => new Map<string, Run<Id, Value>>());
  /** Records whose last change got lost with the question after it: what they show may be wrong. */
  const getUnknown = perSession(() => new Set<string>());

  /** With what the server holds afterwards; undefined when nobody knows. */
  const send = async ({ id, value }: Press<Id, Value>, former?: Value) => {
    const toggles = kind.toggles?.(id);
    let held = former;
    try {
      if (toggles && held === undefined) held = await kind.ask(id);
      if (!toggles || held !== value) await kind.send(id, value);
      return { held: value };
    } catch (failure) {
      // perhaps only the reply was lost
      if (isRetryableRequestError(failure)) held = await lookBriefly(() => kind.ask(id));
      return { held, failure };
    }
  };

  const sendAll = async (run: Run<Id, Value>, shown: Value, undo: (value: Value) => void): Promise<Value> => {
    const session = currentSession();
    const unknown = getUnknown();
    const sent = run.last;
    const key = getKey(sent.id);
    const { held, failure } = await send(sent, unknown.has(key) ? undefined : shown);
    if (session.aborted) throw failure;
    if (held === undefined) unknown.add(key);
    else unknown.delete(key);
    if (run.last.value === held) return held;
    const former = held === undefined ? shown : held;
    if (run.last !== sent) return sendAll(run, former, undo);
    undo(former);
    throw failure;
  };

  const askAnew = ({ holders }: Run<Id, Value>) => {
    // pages that are open show the change already, and keep their reader's place
    void queryClient.invalidateQueries({
      type: 'inactive',
      refetchType: 'none',
      predicate: (query) => holders.has(query),
    });
    for (const queryKey of kind.alsoChanges ?? [])
      void queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
  };

  return async (press: Press<Id, Value>) => {
    const { id } = press;
    const key = getKey(id);
    const runs = getRuns();
    const underWay = runs.get(key);
    const run = underWay ?? { last: press, holders: new Set() };
    const show = (value: Value) =>
      showChange({ key, patch: (record) => kind.show(record, id, value) }).forEach((query) => run.holders.add(query));

    run.last = press;
    show(press.value);
    if (underWay) return undefined;
    runs.set(key, run);
    // a copy from before the sign-in bears no marks of the user's
    if (![...run.holders].some(({ state }) => state.dataUpdatedAt > 0)) getUnknown().add(key);
    try {
      return await sendAll(run, press.former, show);
    } finally {
      runs.delete(key);
      endChange(key);
      askAnew(run);
    }
  };
};
