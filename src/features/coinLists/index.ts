export { type CoinListHandle, ListWebSocketManager } from './components/ListWebSocketManager';
