// The native projects are generated, never committed: this proves that both can be, in a folder of their own.
import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const copy = mkdtempSync(path.join(tmpdir(), 'qevlora-native-'));
try {
  for (const each of ['package.json', 'app.config.ts', 'tsconfig.json', 'babel.config.js', 'index.ts', 'assets', 'src'])
    cpSync(each, path.join(copy, each), { recursive: true });
  symlinkSync(path.resolve('node_modules'), path.join(copy, 'node_modules'));
  execFileSync('npx', ['expo', 'prebuild', '--no-install', '--platform', 'all'], { cwd: copy, stdio: 'inherit' });
  for (const made of ['android/app/build.gradle', 'ios/Podfile'])
    if (!existsSync(path.join(copy, made))) throw new Error(`${made} was not generated`);
} finally {
  rmSync(copy, { recursive: true, force: true });
}
