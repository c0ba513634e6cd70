/*
 * Lays out a sign-in screen around the field and the buttons that its caller passes in, so typed
 * text and requests stay with the caller. The two flags choose the rest: the theme header takes
 * the place of the back header only when both are set, while intro alone adds the skip button. The
 * code step of the first run therefore has a way back as well as a skip.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { Buttons, ChangeThemeHeader, endFirstRun } from '@/features/firstRun';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { FormContainer } from '@/ui/inputs/FormContainer';
import { Container } from '@/ui/layout/Container';
import { navigateToBottomTab } from '@/ui/navigation/navigation';

import { Cover } from './Cover';
import { TermsLine } from './TermsLine';

/** The skip button is labelled as there. */
const LAST_INTRO_PAGE = 4;

type Props = {
  isLogin: boolean;
  /** The last step of the first run, which people may leave out. */
  intro?: boolean;
  field: ReactNode;
  buttons: ReactNode;
};

/** What the two sign-in screens share: a picture, one field, its buttons, and the terms. */
export const SignInFrame = ({ isLogin, intro, field, buttons }: Props) => {
  const navigation = useNavigation();
  const { value } = useTranlator();

  // Skipping ends the first run too, just as leaveSignIn does after a sign-in.
  const skip = () => {
    endFirstRun();
    navigateToBottomTab(navigation);
  };

  return (
    <Container>
      {intro && isLogin ? (
        <ChangeThemeHeader />
      ) : (
        <HeaderBack transparent navigation={navigation} title={value.login} />
      )}
      <FormContainer>
        <Cover isLogin={isLogin} />
        <View style={styles.field}>{field}</View>
        <View style={styles.buttons}>{buttons}</View>
        <TermsLine />
        {intro && (
          <View style={styles.skip}>
            <Buttons index={LAST_INTRO_PAGE} secondIntoBtn={skip} />
          </View>
        )}
      </FormContainer>
    </Container>
  );
};

/**
 * The skip area grows into the height left in the form and puts its button at the bottom of it.
 */
const styles = StyleSheet.create({
  skip: { flexGrow: 1, justifyContent: 'flex-end' },
  field: { paddingHorizontal: 10 },
  buttons: { gap: 12, paddingHorizontal: 20, paddingTop: 40 },
});
