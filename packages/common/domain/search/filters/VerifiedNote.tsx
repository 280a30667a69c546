import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '../../../ui/buttons/PressArea';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { BaseText } from '../../../ui/text/BaseText';
import { RoleText } from '../../../ui/text/RoleText';
import { DarkLook } from '../../../ui/theme/DarkLook';
import { FONTS } from '../../../ui/theme/FONTS';
import { filterLook } from './filterLook';
import { VERIFIED_FILTER, VERIFIED_INFO_CONTENT, VERIFIED_INFO_TEXTS } from './verifiedTexts';

const QUESTION = `${VERIFIED_INFO_TEXTS.WHAT_DOES}${VERIFIED_FILTER.VERIFIED}${VERIFIED_INFO_TEXTS.ON_TAVRENO}`;

const renderAnswer = () => (
  <DarkLook value={false}>
    <View style={styles.answer}>
      <RoleText kind="title">{QUESTION}</RoleText>
      {VERIFIED_INFO_CONTENT.map(({ key, label, content }) => (
        <View key={key}>
          <RoleText kind="heading">{label}</RoleText>
          <RoleText tone="quiet">{content}</RoleText>
        </View>
      ))}
      <RoleText kind="note" tone="quiet">
        {VERIFIED_INFO_TEXTS.DISCLAIMER}
      </RoleText>
    </View>
  </DarkLook>
);

/** Asks what a verified home is, and answers in a sheet. */
export const VerifiedNote = ({ isDark = false }: { isDark?: boolean }) => {
  const sheet = useRef<BottomModalHandle>(null);
  return (
    <>
      <PressArea hitSlop={8} onPress={() => sheet.current?.openModal()} style={styles.question}>
        <BaseText look={[styles.text, { color: filterLook(isDark).accent }]}>{QUESTION}</BaseText>
      </PressArea>
      <BottomModal ref={sheet} content={renderAnswer} handleSafeArea />
    </>
  );
};

const styles = StyleSheet.create({
  question: { alignSelf: 'flex-start', marginTop: 8 },
  text: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 16 },
  answer: { gap: 16, paddingHorizontal: 24, paddingTop: 8, paddingBottom: 32 },
});
