import { StyleSheet, View } from 'react-native';

import { SelectCoinSkeleton } from './SelectCoinSkeleton';

export const chooseRow = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginHorizontal: 20, marginBottom: 12 },
  mirrored: { flexDirection: 'row-reverse' },
});

/** Stands in for a row of the picker while it loads. */
export const ChooseRowSkeleton = ({ isMirrored }: { isMirrored: boolean }) => (
  <View style={[chooseRow.row, isMirrored && chooseRow.mirrored]}>
    <SelectCoinSkeleton rtl={isMirrored} />
    <SelectCoinSkeleton rtl={isMirrored} />
  </View>
);
