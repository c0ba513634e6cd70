export { UnlockModal } from './components/UnlockModal';
