import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  popCrfRef,
  setCrfRef,
  type ContactFormParams,
} from '@tavreno/common/frame/navigation/contactFormModals';
import { SheetBackdrop } from '@tavreno/common/ui/sheets/SheetBackdrop';
import { SheetGrip } from '@tavreno/common/ui/sheets/SheetGrip';
import { SheetPanel } from '@tavreno/common/ui/sheets/SheetPanel';
import { SheetWindow } from '@tavreno/common/ui/sheets/SheetWindow';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { getIsLoggedIn } from '../../shared/selectors/UserSelectors';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { ContactForm, NOTHING_TYPED } from './ContactForm';
import type { ContactQuestion } from './contactSeller';

const FORM = 'suite';
const CLOSE_DISTANCE = 100;

/** Over the screens, mounted once: the way from any home to its seller. */
export const ContactSheet = () => {
  const { card, line } = useRoles();
  const { bottom } = useDeviceInsets();
  const [{ question, count }, setOpened] = useState<{ question?: ContactQuestion; count: number }>({
    count: 0,
  });
  /** Lives longer than the form: a guest who opens it again finds it as it was. */
  const [typed, setTyped] = useState(NOTHING_TYPED);
  const isLoggedIn = useSuiteSelector(getIsLoggedIn);
  const [wasLoggedIn, setWasLoggedIn] = useState(isLoggedIn);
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
          if (!params?.home) return;
          setOpened((last) => ({ question: params as unknown as ContactQuestion, count: last.count + 1 }));
          open();
        },
        closeModal: () => close('caller'),
        getIsCRFModalVisible: isOpen,
      },
      FORM,
    );
    return () => popCrfRef(FORM);
  }, [open, close, isOpen]);

  return (
    <SheetWindow avoidsKeyboard sheet={sheet}>
      <SheetBackdrop sheet={sheet} style={styles.backdrop} onPress={() => close('outside')} />
      <SheetPanel
        sheet={sheet}
        style={[styles.panel, { backgroundColor: card, maxHeight: 0.92 * getHeight() }]}
      >
        <SheetGrip closeDistance={CLOSE_DISTANCE} sheet={sheet} style={styles.grip}>
          <View style={[styles.bar, { backgroundColor: line }]} />
        </SheetGrip>
        <ScrollView
          bounces={false}
          contentContainerStyle={[styles.content, { paddingBottom: 16 + bottom }]}
          keyboardShouldPersistTaps="handled"
        >
          {question && (
            <ContactForm
              key={count}
              close={(whenGone) => close('button', whenGone)}
              question={question}
              setTyped={setTyped}
              typed={typed}
            />
          )}
        </ScrollView>
      </SheetPanel>
    </SheetWindow>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: COLORS.black54 },
  panel: { borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  grip: { height: 28, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 36, height: 4, borderRadius: 2 },
  content: { paddingHorizontal: 16 },
});
