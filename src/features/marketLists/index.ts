export { apiGetMarketListPage } from './api';
