import { openEveryPage } from './phone.ts';

openEveryPage('android');
