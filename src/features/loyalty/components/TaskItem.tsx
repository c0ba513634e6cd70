import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { useFontStep } from '@/ui/text/useFontSize';
import { WrittenText } from '@/ui/text/WrittenText';

import type { LoyaltyTaskModel } from '../models';
import { getTaskProgress, isClaimable } from '../rules';
import { getLoyaltyTexts } from '../texts';
import { CircularProgress } from './CircularProgress';

type Props = {
  task: LoyaltyTaskModel;
  longestStreak: number;
  isSelected: boolean;
  onToggle: (task: LoyaltyTaskModel) => void;
};

/** A streak task and how far the user has come; an open one can be chosen to be claimed. */
export const TaskItem = ({ task, longestStreak, isSelected, onToggle }: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  // in half of the width long words would break
  const isTight = LayoutConstants.WIDTH - 20 * useFontStep() < 350;
  const progress = getTaskProgress(task, longestStreak);
  const isOpen = isClaimable(task, longestStreak);
  const isPersian = language === 'fa';

  const sayState = () => {
    const texts = getLoyaltyTexts(language);
    if (task.claimed_by_user) return texts.claimed;
    return isOpen ? texts.claimable : texts.reached(longestStreak, task.days);
  };
  const getBox = () => {
    if (task.claimed_by_user) {
      return {
        backgroundColor: colorToHexWithOpacity(color.COLOR_PRIMARY, 0.2),
        borderColor: colorToHexWithOpacity(color.COLOR_PRIMARY, 0.3),
      };
    }
    const ground = isSelected ? color.COLOR_PRIMARY : color.COLOR_SURFACE_200;
    return { backgroundColor: ground, borderColor: isSelected ? ground : color.COLOR_BORDER_200 };
  };
  const ink = isSelected ? color.COLOR_ON_PRIMARY : undefined;

  return (
    <View style={[styles.cell, { width: isTight ? '100%' : '50%' }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${task.title}. ${task.description}`}
        aria-valuetext={sayState()}
        aria-selected={isSelected}
        disabled={!isOpen}
        onPress={() => onToggle(task)}
        style={[styles.box, direction.row, getBox()]}
      >
        <View
          style={[styles.holder, (task.claimed_by_user || isSelected) && { backgroundColor: color.COLOR_SURFACE_100 }]}
        >
          <CircularProgress progress={progress} size={48} strokeWidth={3} />
        </View>
        <View style={[styles.texts, progress < 1 && (isPersian ? styles.besideLeftLock : styles.besideRightLock)]}>
          <WrittenText takesItsSide weight="500" farsiNum={isPersian} style={{ color: ink ?? color.COLOR_TEXT_400 }}>
            {task.title}
          </WrittenText>
          <WrittenText takesItsSide size={12} farsiNum={isPersian} style={{ color: ink ?? color.COLOR_TEXT_300 }}>
            {task.description}
          </WrittenText>
        </View>
        {progress < 1 && (
          <View style={[styles.lock, isPersian ? styles.lockLeft : styles.lockRight]}>
            <Icons.Lock width={10} height={12} stroke={color.COLOR_TEXT_300} />
          </View>
        )}
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  cell: { padding: 4 },
  box: {
    flex: 1,
    minHeight: 78,
    alignItems: 'center',
    gap: 6,
    padding: 8,
    borderWidth: 1,
    borderRadius: LayoutConstants.BorderRadiusLoyaltyTabs,
  },
  holder: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  besideLeftLock: { paddingLeft: 12 },
  besideRightLock: { paddingRight: 12 },
  lock: { position: 'absolute', top: 8 },
  lockLeft: { left: 8 },
  lockRight: { right: 8 },
});
