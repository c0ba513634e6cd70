import { View } from 'react-native';

import { Icons } from '@/ui/icons/Icons';
import { Empty } from '@/ui/states/Empty';

type Props = {
  /** Why there are no rows; by default that there is nothing to show. */
  message?: string;
  onRetry: () => void;
};

/** In place of the rows of a list that is empty or could not be loaded. */
export const EmptyList = ({ message, onRetry }: Props) => (
  <View style={{ paddingTop: 40 }}>
    <Empty emptyImage={<Icons.EmptyList width={140} height={140} />} description={message} tryAgain={onRetry} />
  </View>
);
