export { Buttons } from './components/Buttons';
export { ChangeThemeHeader } from './components/ChangeThemeHeader';
export { endFirstRun } from './endFirstRun';
