import assert from 'node:assert/strict';
import { test } from 'node:test';
import vm from 'node:vm';

import type { Host } from './host.ts';
import { makeBundle, makeManifest, makeStore, run } from './run.ts';

type Visit = { page: string; faults: string[] };

const visitPages = (code: vm.Script, settings: Pick<Host, 'os' | 'language' | 'manifest'>) =>
  new Promise<Visit[]>((done) => {
    const visits: Visit[] = [];
    let faults: string[] = [];
    const opened = (page: string) => {
      visits.push({ page, faults });
      faults = [];
    };
    const finished = () => {
      opened('before and after');
      stop();
      done(visits);
    };
    const fault = (what: string) => void faults.push(what);
    const stop = run(code, { ...settings, stored: makeStore(settings.language), fault, opened, finished });
    // it has broken before it could begin
    if (faults.length) finished();
  });

/** Opens every page of the app on a stand-in phone, in both languages. */
export const openEveryPage = (os: Host['os']) =>
  void test(os, async (t) => {
    const bundle = makeBundle(os, 'phones/visit.ts');
    // also where no page comes by
    await t.test('calls nothing that phones lack', () =>
      assert.equal(/.*\.(toSorted|fromAsync)\(.*/.exec(bundle)?.[0], undefined),
    );
    const code = new vm.Script(bundle, { filename: `${os}.js` });
    const manifest = await makeManifest();
    for (const language of ['fa', 'en'] as const)
      for (const { page, faults } of await visitPages(code, { os, language, manifest }))
        await t.test(`${language} ${page}`, () => {
          if (faults.length) throw new Error(faults.join('\n'));
        });
  });
