/*
 * Shows the profile form once a profile has arrived, and until then a loading sign or an error
 * with a retry. Within the form, the name, the picture and the contact addresses change
 * independently, each by its own request. The save button sends the name alone; the contact fields
 * and the code sheet share the state of one `useContactChange` call, and the picture parts share
 * that of `usePictureChange`. Editing the name withdraws the offer to send a code, so the two
 * kinds of change don't compete.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { AuthButton } from '@/ui/controls/AuthButton';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { FormContainer } from '@/ui/inputs/FormContainer';
import { Container } from '@/ui/layout/Container';
import { Loading } from '@/ui/loading/Loading';
import { PictureChooser } from '@/ui/modals/PictureChooser';
import type { Routes } from '@/ui/navigation/routes';
import { Empty } from '@/ui/states/Empty';
import { Text } from '@/ui/text/Text';

import { CodeSheet } from '../components/CodeSheet';
import { ContactField } from '../components/ContactField';
import { NameField } from '../components/NameField';
import { OfferedPicture } from '../components/OfferedPicture';
import { ProfilePicture } from '../components/ProfilePicture';
import { useUpdateProfileDisplayNameMutation } from '../mutations';
import { useProfileData, useUserProfile } from '../queries';
import { useContactChange } from '../useContactChange';
import { usePictureChange } from '../usePictureChange';
import { useProfileChange } from '../useProfileChange';

/**
 * Counted after trimming: " ab " has 2 characters left and can't be saved, "abc" can.
 */
const SHORTEST_NAME = 3;
/** Milliseconds until a field that has just become editable takes the focus. */
const FOCUS_DELAY = 100;

const ProfileForm = () => {
  const { params } = useRoute<RouteProp<Routes, 'EditProfile'>>();
  const { color } = useTheme();
  const { value } = useTranlator();
  const profile = useProfileData();
  const changeProfile = useProfileChange();
  const updateName = useUpdateProfileDisplayNameMutation();
  // The route parameters go along because a request for a picture in them opens the chooser as
  // soon as the form mounts.
  const picture = usePictureChange(params);
  const contact = useContactChange();
  // until something is typed the field follows the profile
  const [typedName, setTypedName] = useState<string>();
  // `??` and not `||`: a name that was deleted down to an empty string has to stay empty instead
  // of jumping back to the stored one.
  const name = typedName ?? profile.display_name;
  const phoneField = useRef<TextInputInstance>(null);
  const emailField = useRef<TextInputInstance>(null);

  const { email: isEmailEditable, phone: isPhoneEditable } = contact.editable;
  // Runs on mount as well, so a profile without an e-mail address starts with the focus in that
  // field. When both fields are editable, the e-mail address wins.
  useEffect(() => {
    const timer = setTimeout(() => {
      if (isEmailEditable) emailField.current?.focus();
      else if (isPhoneEditable) phoneField.current?.focus();
    }, FOCUS_DELAY);
    // Drops a pending focus when the editable field changes within the delay or the form goes
    // away, so a late timer can't pull the focus to the wrong field.
    return () => clearTimeout(timer);
  }, [isEmailEditable, isPhoneEditable]);

  // Takes the text as typed, spaces included; trimming here would swallow the space between two
  // words while the user is still typing.
  const changeName = (next: string) => {
    setTypedName(next);
    contact.stopChange();
  };
  const saveName = () =>
    changeProfile({
      // Sends the trimmed name, the same form whose length decides whether the button is active.
      request: () => updateName.mutateAsync({ displayName: name.trim() }),
      successText: value.update_username_success,
    });

  return (
    <>
      <FormContainer>
        <View style={styles.top}>
          <ProfilePicture progress={picture.progress} onPress={picture.openChooser} />
          <Text size={20} weight="bold" numberOfLines={1} style={{ color: color.COLOR_TEXT_400 }}>
            {profile.user_login}
          </Text>
          <Text numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
            {contact.email}
          </Text>
        </View>
        <View style={styles.fields}>
          <NameField value={name} onChange={changeName} />
          <ContactField ref={emailField} {...contact.getField('email')} />
          <ContactField ref={phoneField} {...contact.getField('phone')} />
        </View>
        <View style={styles.save}>
          <AuthButton
            title={value.save}
            active={typedName !== undefined && name.trim().length >= SHORTEST_NAME}
            loading={updateName.isPending}
            onPress={saveName}
          />
        </View>
      </FormContainer>
      <CodeSheet {...contact.sheet} />
      <OfferedPicture {...picture.offer} />
      <PictureChooser
        isVisible={picture.isChooserOpen}
        onClose={picture.closeChooser}
        onChoose={picture.choose}
        onDelete={picture.deletePicture}
      />
    </>
  );
};

/** The user's picture, name, e-mail address and phone number. */
export const EditProfile = () => {
  const navigation = useNavigation();
  const { value } = useTranlator();
  const { data: profile, isFetching, refetch } = useUserProfile();
  // the form stays, with what is typed in it, when the sign-in ends
  const [hasCome, setHasCome] = useState(false);
  // Setting state while rendering is allowed here because the condition turns false at once: React
  // renders again with `hasCome` true and the branch isn't taken a second time. The flag never
  // goes back to false, so losing the profile later doesn't unmount the form and its typed text.
  if (profile && !hasCome) setHasCome(true);
  // Seen only before the first profile. A retry sets `isFetching` again, which brings the loading
  // sign back in place of the error.
  const placeholder = isFetching ? (
    <Loading />
  ) : (
    <Empty showIcon description={value.server_error} tryAgain={() => void refetch()} />
  );
  return (
    <Container>
      <HeaderBack transparent navigation={navigation} title={value.edit_profile} />
      {hasCome ? <ProfileForm /> : placeholder}
    </Container>
  );
};

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: 6, paddingHorizontal: 20, paddingTop: 28, paddingBottom: 12 },
  fields: { paddingHorizontal: 10 },
  save: { paddingHorizontal: 20, paddingTop: 32 },
});
