/*
 * Draws a category row's outline while the data loads. It takes the row styles, the picture size
 * and getPicturePlaces from the same modules as the real row, so a change of layout there reaches
 * both. In a square of 36 with pictures of 20, the circles lie at left 16 and top 16, left 0 and
 * top 16, and left 8 and top 0; their distinct zIndex values serve as keys.
 */
import { View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';

import { getPicturePlaces, PICTURE } from './CategoriesImages';
import { categoryRowStyles as styles, PICTURES } from './categoryRowStyles';

/** Stands in for a category while it loads. */
export const HomeCategoryRowSkeleton = () => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <SkeletonGroup>
      <View style={[styles.row, direction.row, { borderBottomColor: color.COLOR_BORDER_100 }]}>
        <View style={{ width: PICTURES, height: PICTURES }}>
          {getPicturePlaces(PICTURES).map((place) => (
            <Skeleton
              key={place.zIndex}
              width={PICTURE}
              height={PICTURE}
              borderRadius={PICTURE / 2}
              style={[{ position: 'absolute' }, place]}
            />
          ))}
        </View>
        <View style={[styles.identity, direction.column]}>
          <Skeleton width="85%" height={14} />
          <Skeleton width={65} height={11} />
        </View>
        <View style={styles.performance}>
          <Skeleton width={72} height={10} />
          <Skeleton width={76} height={3} />
        </View>
      </View>
    </SkeletonGroup>
  );
};
