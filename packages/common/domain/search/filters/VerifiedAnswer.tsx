/*
 * Lays out the question as a title, then a heading and quiet text for each entry of the imported
 * content, and the disclaimer last.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '../../../ui/text/RoleText';
import { VERIFIED_FILTER, VERIFIED_INFO_CONTENT, VERIFIED_INFO_TEXTS } from './verifiedTexts';

/**
 * Joined without separators, so any space between the words has to be part of the texts
 * themselves.
 */
export const VERIFIED_QUESTION = `${VERIFIED_INFO_TEXTS.WHAT_DOES}${VERIFIED_FILTER.VERIFIED}${VERIFIED_INFO_TEXTS.ON_TAVRENO}`;

/** What a verified home is. */
export const VerifiedAnswer = () => (
  <View style={styles.answer}>
    <RoleText kind="title">{VERIFIED_QUESTION}</RoleText>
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
);

const styles = StyleSheet.create({
  answer: { gap: 16, paddingHorizontal: 24, paddingTop: 8, paddingBottom: 32 },
});
