/*
 * Lays out the segmented buttons, switches and filter chips in their variants. All five segmented
 * rows receive the same shared value, so a position written by one is seen by the others, while
 * the switches and the chips keep their state in React.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useTheme } from '@/core/theme/theme';
import { AppSwitch } from '@/ui/controls/AppSwitch';
import { FilterChip } from '@/ui/controls/FilterChip';
import { SegmentBtn } from '@/ui/controls/SegmentBtn';
import { Icons } from '@/ui/icons/Icons';

import { Section } from './Section';

export const Controls = () => {
  const { color } = useTheme();
  // Starts at 1, a position that exists in the rows of three labels as well as in the row of two
  // marks. As a shared value it can change without rendering this component again.
  const currentIndex = useSharedValue(1);
  // One flag drives two switches in opposite directions. The second shows the inverse and has to
  // invert again on the way back: turning it on passes true, which stores false and turns the
  // first one off.
  const [isOn, setIsOn] = useState(true);
  // Holds the position of the selected chip, so exactly one of the three is selected at any time;
  // pressing the selected one again changes nothing.
  const [chip, setChip] = useState(0);
  // Built during render because the tint comes from the theme. The third segmented row copies
  // these entries and disables only the one with id 0, leaving the originals untouched.
  const segments = ['دلار', 'تومان', 'بیت‌کوین'].map((label, id) => ({ id, label, tintColor: color.COLOR_PRIMARY }));
  const marks = [
    { id: 0, label: 'up', svgIcon: Icons.Asc, tintColor: color.COLOR_CHART_UP },
    { id: 1, label: 'down', svgIcon: Icons.Desc, tintColor: color.COLOR_CHART_DOWN },
  ];
  return (
    <Section title="Segments, switches, chips">
      <SegmentBtn buttons={segments} width={280} height={40} currentIndex={currentIndex} />
      <SegmentBtn noMargin showSvg buttons={marks} width={120} height={36} currentIndex={currentIndex} />
      <SegmentBtn
        noMargin
        buttons={segments.map((segment) => ({ ...segment, disabled: segment.id === 0 }))}
        width={280}
        height={40}
        currentIndex={currentIndex}
      />
      <SegmentBtn noMargin type="edit" buttons={segments} width={280} height={40} currentIndex={currentIndex} />
      <SegmentBtn noMargin disable buttons={segments} width={280} height={40} currentIndex={currentIndex} />
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <AppSwitch accessibilityLabel="switch" value={isOn} onValueChange={setIsOn} />
        <AppSwitch accessibilityLabel="opposite" value={!isOn} onValueChange={(next) => setIsOn(!next)} />
        <AppSwitch accessibilityLabel="disabled" value disabled />
      </View>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        {['همه', 'Layer 1', 'میم‌کوین‌ها'].map((label, index) => (
          <FilterChip key={label} label={label} selected={chip === index} onPress={() => setChip(index)} />
        ))}
      </View>
    </Section>
  );
};
