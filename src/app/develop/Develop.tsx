export { DevelopPages as Develop } from './DevelopPages';
