// How fast are the hot paths next to a plain baseline? Measured in an exported build, where the app's code runs.
import { execFileSync } from 'node:child_process';
import path from 'node:path';

import { openBrowser } from '../e2e/browser.ts';
import { serveFiles } from '../e2e/fileServer.ts';

const folder = path.resolve(import.meta.dirname, '../dist/hotPaths');
execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder, 'bench/hotPaths']);
const files = await serveFiles(folder);
const browser = await openBrowser();
const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
page.on('console', (message) => message.type() === 'log' && console.log(message.text()));
const failure = new Promise<never>((_, reject) => page.on('pageerror', reject));
await page.goto(files.address);
await Promise.race([failure, page.waitForFunction(() => document.title === 'done', undefined, { timeout: 120_000 })]);
await browser.close();
files.stop();
