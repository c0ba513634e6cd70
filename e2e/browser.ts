import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { chromium, type LaunchOptions } from 'playwright-core';

const installed = () => {
  const folders: string[] = (process.env.PATH ?? '').split(path.delimiter);
  const files = ['chromium', 'chromium-browser', 'google-chrome'].flatMap((name) =>
    folders.map((folder) => path.join(folder, name)),
  );
  return files.find((file) => existsSync(file));
};

/** The package's browser with its libraries and fonts, unpacked once into the package's own folder. */
const packaged = (): LaunchOptions => {
  const home = path.resolve(import.meta.dirname, '../node_modules/@sparticuz/chromium');
  const unpacked = path.join(home, 'unpacked');
  if (!existsSync(unpacked)) {
    const partial = `${unpacked}-partly`;
    rmSync(partial, { recursive: true, force: true });
    mkdirSync(partial);
    const unpack = "import browser from '@sparticuz/chromium'; await browser.executablePath()";
    execFileSync(process.execPath, ['--input-type=module', '--eval', unpack], {
      cwd: home,
      // it unpacks into the temporary folder, and the libraries only where it believes to run in this environment
      env: { ...process.env, TMPDIR: partial, AWS_EXECUTION_ENV: '24.x' },
    });
    // its own names the usual temporary folder
    writeFileSync(path.join(partial, 'fonts/fonts.conf'), '<fontconfig><dir prefix="relative">.</dir></fontconfig>');
    renameSync(partial, unpacked);
  }
  return {
    executablePath: path.join(unpacked, 'chromium'),
    env: {
      ...process.env,
      LD_LIBRARY_PATH: path.join(unpacked, 'al2023/lib'),
      FONTCONFIG_PATH: path.join(unpacked, 'fonts'),
    },
  };
};

const find = (): LaunchOptions => {
  const executablePath = process.env.CHROMIUM ?? installed();
  if (executablePath) return { executablePath };
  if (process.platform === 'linux' && process.arch === 'x64') return packaged();
  return { channel: 'chrome' }; // wherever the system keeps it
};

/** Opens the browser that `CHROMIUM` names, else an installed Chrome or Chromium, else the one among the packages. */
export const openBrowser = async (args: string[] = []) => {
  const found = find();
  try {
    return await chromium.launch({ ...found, args });
  } catch (cause) {
    if (found.channel)
      throw new Error('No browser could be opened: install Chrome, or name one in CHROMIUM.', { cause });
    throw cause;
  }
};
