import { execFileSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import path from 'node:path';
import vm from 'node:vm';

import type { Host } from '../phones/host.ts';
import { makeBundle, makeManifest, makeStore, run } from '../phones/run.ts';

type Phone = Pick<Host, 'os' | 'language' | 'manifest' | 'stored'>;

const fault = (what: string) => {
  throw new Error(what);
};

/** The first start, with the network that Hermes lacks: it stores what the next one draws from. */
const fillStore = (bundle: string, phone: Phone) =>
  new Promise<void>((done) => {
    const finished = () =>
      setTimeout(() => {
        stop();
        done();
      }, 1500);
    const stop = run(new vm.Script(bundle), { ...phone, fault, opened: () => {}, finished });
  });

/** The bundle as bytecode, which is what phones run. It prints the time from its first line to the awaited text. */
const compile = (hermes: string, name: string, bundle: string, { stored, ...phone }: Phone) => {
  const file = path.resolve(import.meta.dirname, `../dist/phones/${name}`);
  const host = `((later, { now }) => {
    let begun, isShown;
    globalThis.nativeLoggingHook = () => {};
    globalThis.phone = {
      ...${JSON.stringify(phone)},
      stored: new Map(${JSON.stringify([...stored])}),
      request: () => new Promise(() => {}),
      connect: () => ({ send() {}, close() {} }),
      afterTurn: (task) => isShown || later(task, 0),
      fault: (what) => { throw new Error(what); },
      finished: () => { isShown = true; print(now() - begun); },
    };
    begun = now();
  })(setTimeout, Date);`;
  writeFileSync(`${file}.js`, `${host}\n${bundle}`);
  execFileSync(hermes, ['-O', '-w', '-emit-binary', '-out', `${file}.hbc`, `${file}.js`]);
  return () => Number(execFileSync(hermes, ['-b', `${file}.hbc`], { encoding: 'utf8' }));
};

/** Both apps on a stand-in phone, each with a function that starts it and tells the milliseconds. */
export const preparePhoneStarts = async (hermes: string) => {
  const phone: Phone = { os: 'android', language: 'en', manifest: await makeManifest(), stored: makeStore('en') };
  const [app, empty] = ['app', 'empty'].map((name) => makeBundle('android', `bench/phoneStart/${name}.ts`)) as [
    string,
    string,
  ];
  await fillStore(app, phone);
  return { app: compile(hermes, 'app', app, phone), empty: compile(hermes, 'empty', empty, phone) };
};
