/*
 * Shows the update prompt in one of two forms, chosen by the force flag alone. The optional form
 * has a close button in the corner and a later button, and both call onClose; the forced form has
 * neither and disables closing. In both forms the update button opens the download link and leaves
 * the modal up.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { getDownloadLink } from '@/core/utils/device';
import { openUniversalUrl } from '@/core/utils/links';
import { Icons } from '@/ui/icons/Icons';
import { CenterModal } from '@/ui/modals/CenterModal';
import { SheetButton } from '@/ui/sheets/SheetButton';
import { Text } from '@/ui/text/Text';

import { PromptBox, PromptText } from './PromptBox';
import type { UpdateStatus } from './updateStatus';

/**
 * The modal is visible whenever it is rendered, so onClose has to make the owner stop rendering
 * it.
 */
type Props = { data: UpdateStatus; onClose: () => void };

/** Offers the newer version, or insists on it. */
export const UpdateModal = ({ data, onClose }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  // update plays no part here: a status with update false and force true gives the forced form.
  const isOptional = !data.force;

  // In the forced form an empty corner takes the place of the close button, and another always
  // stands at the far end, so the title stays centred. A missing or empty description gives way to
  // the translated text.
  return (
    <CenterModal visible disableClose={!isOptional} staysWhenLocked onClose={onClose}>
      <PromptBox
        header={
          <View style={[styles.header, direction.row]}>
            {isOptional ? (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={value.close}
                onPress={onClose}
                style={styles.corner}
              >
                <Icons.Add width={15} height={15} stroke={color.COLOR_TEXT_400} style={styles.cross} />
              </Pressable>
            ) : (
              <View style={styles.corner} />
            )}
            <Text size={15} accessibilityRole="header" style={[styles.title, { color: color.COLOR_TEXT_400 }]}>
              {value.new_version}
            </Text>
            <View style={styles.corner} />
          </View>
        }
        buttons={
          <View style={[styles.buttons, direction.row]}>
            <SheetButton
              title={value.update}
              color={color.COLOR_ON_PRIMARY}
              backgroundColor={color.COLOR_PRIMARY}
              onPress={() => openUniversalUrl(getDownloadLink())}
              style={styles.button}
            />
            {isOptional && (
              <SheetButton
                title={value.later}
                color={color.COLOR_TEXT_400}
                backgroundColor={color.COLOR_SURFACE_200}
                onPress={onClose}
                style={styles.button}
              />
            )}
          </View>
        }
      >
        <Icons.Update width={160} height={160} />
        <PromptText>{data.description || value.new_version_text}</PromptText>
      </PromptBox>
    </CenterModal>
  );
};

/**
 * corner gives the 15 wide icon a pressing area of 44 by 44, and the header's margins of -8 take
 * part of that back, so it adds 28 to the box's height. cross turns the Add icon by 45 degrees
 * into a closing cross. With flex 1 two buttons share the row equally and a single one fills it.
 */
const styles = StyleSheet.create({
  header: { alignSelf: 'stretch', alignItems: 'center', marginVertical: -8 },
  corner: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  cross: { transform: [{ rotate: '45deg' }] },
  title: { flex: 1, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: 8 },
  button: { flex: 1 },
});
