import { View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { fitSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import { getIdentityWidth, pairColumns } from './columns';

type Props = {
  height: number;
  /** Of the titles. */
  size: number;
  identity: string;
  price: string;
  /** Without it the last column is a button's and has no title. */
  volume?: string;
};

/** The column titles above the pairs of a coin or an exchange. */
export const PairsHeader = ({ height, size, identity, price, volume }: Props) => {
  const { color } = useTheme();
  const identityWidth = getIdentityWidth(volume ? 'volume' : 'buy');
  const titleSize = fitSize(identity, identityWidth, [size, size - 1, size - 2], useFontStep());
  const renderTitle = (title: string) => (
    <Text
      size={titleSize}
      numberOfLines={1}
      style={{ color: color.COLOR_TEXT_200, textAlign: 'left', writingDirection: 'ltr' }}
    >
      {title}
    </Text>
  );
  return (
    <View
      style={[
        pairColumns.row,
        { height, borderBottomColor: color.COLOR_BORDER_200, backgroundColor: color.COLOR_SURFACE_100 },
      ]}
    >
      <View style={pairColumns.identity}>{renderTitle(identity)}</View>
      <View style={pairColumns.price}>{renderTitle(price)}</View>
      {volume ? <View style={pairColumns.volume}>{renderTitle(volume)}</View> : <View style={pairColumns.buy} />}
    </View>
  );
};
