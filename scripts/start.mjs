// The whole app with one command: the local back-end and the app in a browser.
import { spawn } from 'node:child_process';

const run = (command, ...args) => spawn('npx', [command, ...args], { stdio: 'inherit' });
const parts = [run('node', '--watch', 'backend/main.ts'), run('expo', 'start', '--web')];
const stop = () => parts.forEach((part) => part.kill());
parts.forEach((part) => part.on('exit', stop));
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
