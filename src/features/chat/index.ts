export { ChatReportItem } from './actions/components/ChatReportItem';
export { CHAT_REPORT_REASONS } from './actions/reasons';
export { ChatItemSkeleton } from './components/ChatItemSkeleton';
export { ChatComposer } from './composer/ChatComposer';
export { ChatScreen } from './screens/ChatScreen';
