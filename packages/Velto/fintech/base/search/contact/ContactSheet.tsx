/*
 * Registers a handle under one form name, so that code elsewhere can open the contact form without
 * a reference to it. A request that names a home is stored with a running count, the sheet opens,
 * and a form is mounted for that home. What was typed is held here, above the form, and handed
 * down together with its setter.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getIsLoggedIn } from '@tavreno/common/domain/accounts/UserSelectors';
import {
  popCrfRef,
  setCrfRef,
  type ContactFormParams,
} from '@tavreno/common/frame/navigation/contactFormModals';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { ContactForm, NOTHING_TYPED } from './ContactForm';
import type { ContactQuestion } from './contactSeller';

const FORM = 'suite';

/** Over the screens, mounted once: the way from any home to its seller. */
export const ContactSheet = () => {
  const { line } = useRoles();
  const [{ question, count }, setOpened] = useState<{ question?: ContactQuestion; count: number }>({
    count: 0,
  });
  /** Lives longer than the form: a guest who opens it again finds it as it was. */
  const [typed, setTyped] = useState(NOTHING_TYPED);
  const isLoggedIn = useSuiteSelector(getIsLoggedIn);
  const [wasLoggedIn, setWasLoggedIn] = useState(isLoggedIn);
  // Setting state while rendering makes React render again before it goes on to the children, so
  // no form is drawn with the earlier person's text. Storing the new value ends the loop: on the
  // next pass the two are equal.
  if (isLoggedIn !== wasLoggedIn) {
    // The next guest is somebody else.
    setWasLoggedIn(isLoggedIn);
    setTyped(NOTHING_TYPED);
  }
  const sheet = useSheet();
  const { open, close, isOpen } = sheet;

  useEffect(() => {
    setCrfRef(
      {
        openModal: (params?: ContactFormParams) => {
          // Without a home there is nothing to ask about, and the sheet stays as it was.
          if (!params?.home) return;
          // The count goes up for the same home too. As the form's key it mounts a fresh form at
          // each opening.
          setOpened((last) => ({ question: params as unknown as ContactQuestion, count: last.count + 1 }));
          open();
        },
        closeModal: () => close('caller'),
        getIsCRFModalVisible: isOpen,
      },
      FORM,
    );
    // Runs on unmount and before each new registration, so a handle with outdated functions
    // doesn't stay behind.
    return () => popCrfRef(FORM);
  }, [open, close, isOpen]);

  return (
    <Sheet
      avoidsKeyboard
      handleStyle={[styles.handle, { backgroundColor: line }]}
      sheet={sheet}
      style={styles.panel}
    >
      <View style={styles.content}>
        {question && (
          <ContactForm
            key={count}
            close={(whenGone) => close('button', whenGone)}
            question={question}
            setTyped={setTyped}
            typed={typed}
          />
        )}
      </View>
    </Sheet>
  );
};

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  handle: { width: 36, height: 4, marginVertical: 12 },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
});
