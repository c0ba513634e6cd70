import { StyleSheet, View } from 'react-native';

import { Skeleton } from '../loading/Skeleton';

/** Stands in for a `Slider` while its list loads. */
export const BlogBannerSkeleton = () => (
  <View style={styles.frame}>
    <Skeleton height={200} borderRadius={10} />
  </View>
);

const styles = StyleSheet.create({ frame: { paddingHorizontal: 20 } });
