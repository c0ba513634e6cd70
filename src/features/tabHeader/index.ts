export { MainTabHeader } from './components/MainTabHeader';
