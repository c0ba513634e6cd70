import { openEveryPage } from './phone.ts';

openEveryPage('ios');
