// The whole app with one command: the local back-end and the app in a browser. When one ends, so does the other.
import { spawn } from 'node:child_process';

const parts = ['node --watch backend/main.ts', 'expo start --web'].map((line) => {
  const [command, ...args] = line.split(' ');
  return spawn(command, args, { stdio: 'inherit' });
});
const stop = () => parts.forEach((part) => part.kill());
parts.forEach((part) => part.on('exit', stop));
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
