import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { checkJwtIsExist } from '@/core/utils/account';
import { isRetryableRequestError } from '@/data/requests/errors';
import { logOutFunction } from '@/data/session/logout';
import { Icons } from '@/ui/icons/Icons';
import { DeleteModeSheet } from '@/ui/sheets/DeleteModeSheet';
import { Text } from '@/ui/text/Text';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { useDeleteAccountMutation } from '../mutations';
import { refetchProfile } from '../queries';

/** Deletes the user's account, after a question. */
export const DangerZone = ({ onDeleted }: { onDeleted: () => void }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const showError = useErrorHandler();
  const queryClient = useQueryClient();
  const { mutateAsync } = useDeleteAccountMutation();
  const [isAsking, setIsAsking] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);

  /** When the answer got lost: the sign-in of a deleted account ends with the next request. */
  const isGone = async () => {
    await refetchProfile(queryClient).catch(() => {});
    return !checkJwtIsExist();
  };

  const deleteAccount = async () => {
    setIsDeleting(true);
    try {
      await mutateAsync().catch(async (failure: unknown) => {
        if (!isRetryableRequestError(failure) || !(await isGone())) throw failure;
      });
      await logOutFunction();
      onDeleted();
    } catch (error) {
      showError(error, { subject: value.my_profile, task: 'deleted' });
    }
    setIsDeleting(false);
    setIsAsking(false);
  };

  return (
    <View style={{ gap: 12 }}>
      <Pressable
        accessibilityRole="button"
        onPress={() => setIsAsking(true)}
        style={({ pressed }) => [styles.button, { borderColor: color.COLOR_RED_PRIMARY, opacity: pressed ? 0.75 : 1 }]}
      >
        <Text weight="500" style={{ color: color.COLOR_RED_PRIMARY }}>
          {value.alarmArea}
        </Text>
        <Icons.AlarmArea width={25} height={25} stroke={color.COLOR_RED_PRIMARY} />
      </Pressable>
      <Text size={13} style={{ color: color.COLOR_TEXT_200, lineHeight: 22, ...direction.align }}>
        {value.delete_notice}
      </Text>
      <DeleteModeSheet
        isVisible={isAsking}
        renderIcon={<Icons.DeleteAccount width={160} height={160} />}
        title={value.delete_account}
        description={value.delete_desc}
        cancelTitle={value.cancel}
        confirmTitle={value.sure}
        fetching={isDeleting}
        onCancel={() => setIsAsking(false)}
        onConfirm={deleteAccount}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 50,
    borderWidth: 1,
    borderRadius: 10,
  },
});
