import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { getPortraitWindow } from '@/core/screen/portraitWindow';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import { CenterModal } from './CenterModal';

type Props = {
  isVisible: boolean;
  /** Asked to close; the caller clears `isVisible`. */
  onClose: () => void;
  title: string;
  options: { icon: ReactNode; title: string }[];
  /** Told the place of the pressed option, from 0. */
  onSelect: (index: number) => void;
  /** Adds a row to delete the present picture. */
  delete?: boolean;
  onDelete?: () => void;
};

const WIDTH = getPortraitWindow().width * 0.8;
const PADDING = 10;
const TILE = (WIDTH - 2 * PADDING) * 0.4;

/** Asks where a picture is to come from. */
export const ImagePickerModal = ({
  isVisible,
  onClose,
  title,
  options,
  onSelect,
  delete: canDelete,
  onDelete,
}: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <CenterModal visible={isVisible} onClose={onClose}>
      <View
        accessibilityViewIsModal
        style={{
          width: WIDTH,
          padding: PADDING,
          borderRadius: 8,
          alignItems: 'center',
          backgroundColor: color.COLOR_SURFACE_100,
        }}
      >
        <View style={{ width: '100%', height: 45, alignItems: 'center', justifyContent: 'center' }}>
          <Text size={16} accessibilityRole="header" style={{ color: color.COLOR_TEXT_400 }}>
            {title}
          </Text>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={value.close}
            hitSlop={2}
            onPress={onClose}
            style={{
              position: 'absolute',
              right: 0,
              width: 40,
              height: 40,
              alignItems: 'center',
              justifyContent: 'center',
            }}
          >
            <Icons.Add
              width={20}
              height={20}
              stroke={color.COLOR_TEXT_400}
              style={{ transform: [{ rotate: '45deg' }] }}
            />
          </Pressable>
        </View>

        <View style={{ flexDirection: 'row', justifyContent: 'center', marginVertical: 20 }}>
          {options.map((option, index) => (
            <Pressable
              key={option.title}
              accessibilityRole="button"
              accessibilityLabel={option.title}
              onPress={() => onSelect(index)}
              style={({ pressed }) => ({
                width: TILE,
                minHeight: TILE,
                alignItems: 'center',
                opacity: pressed ? 0.6 : 1,
              })}
            >
              <View
                style={{
                  width: '80%',
                  aspectRatio: 1,
                  borderRadius: 8,
                  alignItems: 'center',
                  justifyContent: 'center',
                  backgroundColor: color.SECOND_BACKGROUND_COLOR,
                }}
              >
                {option.icon}
              </View>
              <Text style={{ color: color.COLOR_TEXT_400, marginTop: 10, textAlign: 'center' }}>{option.title}</Text>
            </Pressable>
          ))}
        </View>

        {canDelete && (
          <View style={{ width: '80%', flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 10 }}>
            <FooterButton
              title={value.cancel}
              color={color.COLOR_TEXT_400}
              backgroundColor={color.SECOND_BACKGROUND_COLOR}
              onPress={onClose}
            />
            <FooterButton
              title={value.delete_picture}
              color={color.COLOR_ON_PRIMARY}
              backgroundColor={color.COLOR_PRIMARY}
              onPress={onDelete}
            />
          </View>
        )}
      </View>
    </CenterModal>
  );
};

type FooterButtonProps = { title: string; color: string; backgroundColor: string; onPress?: () => void };

const FooterButton = ({ title, color, backgroundColor, onPress }: FooterButtonProps) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={2}
    onPress={() => onPress?.()}
    style={({ pressed }) => ({
      width: '45%',
      height: 40,
      borderRadius: 10,
      paddingHorizontal: 4,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor,
      opacity: pressed ? 0.75 : 1,
    })}
  >
    <Text numberOfLines={1} adjustsFontSizeToFit style={{ color }}>
      {title}
    </Text>
  </Pressable>
);
