// Every check of the project, each with its own line in the summary. `npm test -- types unit` runs only those.
import { spawn } from 'node:child_process';
const checks = {
  types: 'npm run types',
  lint: 'npm run lint',
  format: 'npm run format -- --check',
  unit: 'npm run unit -- --ci',
  journeys: 'npm run export:web && npm run journeys',
  android: 'npx expo export --platform android --output-dir dist/android',
  ios: 'npx expo export --platform ios --output-dir dist/ios',
  phones: 'npm run phones',
  native: 'npx node scripts/prebuild.mjs',
};

// Each row runs at once, one row after the other: the bundler wants all processors for itself.
const rows = [['types', 'lint', 'format'], ['unit'], ['journeys'], ['android'], ['ios'], ['phones'], ['native']];

const run = (name) =>
  new Promise((done) => {
    const command = checks[name];
    const begun = Date.now();
    let output = '';
    const child = spawn(command, { shell: true, env: { ...process.env, CI: '1' } });
    const keep = (chunk) => (output += chunk);
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - begun) / 1000);
      console.log(`${code ? 'FAILED' : 'ok    '} ${name} (${seconds} s)`);
      if (code) console.log(output.trimEnd().split('\n').slice(-200).join('\n'));
      // Jest's closing line, else that of Node's test runner; a check without tests counts as one
      const passed = /^Tests: (\d+) passed/m.exec(output) ?? /^ℹ pass (\d+)/m.exec(output);
      const failed = /^Tests: .*?(\d+) failed/m.exec(output) ?? /^ℹ fail (\d+)/m.exec(output);
      done({ passed: Number(passed?.[1] ?? !code), failed: Math.max(Number(failed?.[1] ?? 0), Number(!!code)), code });
    });
  });

const asked = process.argv.slice(2);
const unknown = asked.filter((name) => !(name in checks));
if (unknown.length) throw new Error(`Unknown check: ${unknown}. There are ${Object.keys(checks).join(', ')}.`);

const results = [];
for (const row of rows) {
  const names = row.filter((name) => !asked.length || asked.includes(name));
  results.push(...(await Promise.all(names.map(run))));
}
const sum = (field) => results.reduce((total, result) => total + result[field], 0);
console.log(`Tests: ${sum('passed')} passed, ${sum('failed')} failed`);
process.exitCode = results.some((result) => result.code) ? 1 : 0;
