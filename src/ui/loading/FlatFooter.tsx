import { View } from 'react-native';

import { LogoLoader } from './LogoLoader';

type Props = {
  /** How many items the list holds. */
  length: number;
  fetching: boolean;
};

/** The footer of a paged list: a small loader while the next page loads. */
export const FlatFooter = ({ length, fetching }: Props) => (
  <View style={{ width: '100%', height: 60, paddingTop: 10, alignItems: 'center' }}>
    {fetching && length > 0 ? <LogoLoader size={20} /> : null}
  </View>
);
