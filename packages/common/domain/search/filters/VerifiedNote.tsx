/*
 * Shows the question as a small pressable text and opens a bottom sheet with the full answer. The
 * sheet is opened through a ref, so no open or closed state is kept here.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { BaseText } from '../../../ui/text/BaseText';
import { DarkLook } from '../../../ui/theme/DarkLook';
import { FONTS } from '../../../ui/theme/FONTS';
import { filterLook } from './filterLook';
import { VERIFIED_QUESTION, VerifiedAnswer } from './VerifiedAnswer';

/**
 * Fixes the look to light, so the answer does not follow a dark page around the note.
 */
const renderAnswer = () => (
  <DarkLook value={false}>
    <VerifiedAnswer />
  </DarkLook>
);

/** Asks what a verified home is, and answers in a sheet. */
export const VerifiedNote = ({ isDark = false }: { isDark?: boolean }) => {
  // Null until the sheet has mounted, hence the optional call on a press.
  const sheet = useRef<BottomModalHandle>(null);
  return (
    <>
      <PressArea hitSlop={8} onPress={() => sheet.current?.openModal()} style={styles.question}>
        <BaseText look={[styles.text, { color: filterLook(isDark).accent }]}>{VERIFIED_QUESTION}</BaseText>
      </PressArea>
      <BottomModal ref={sheet} content={renderAnswer} handleSafeArea />
    </>
  );
};

const styles = StyleSheet.create({
  question: { alignSelf: 'flex-start', marginTop: 8 },
  text: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 16 },
});
