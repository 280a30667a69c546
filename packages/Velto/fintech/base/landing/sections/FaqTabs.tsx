/*
 * Draws a horizontal strip of subject tabs and, below it, the questions of one subject, each of
 * which unfolds its answer on a press. The subjects are the keys of the faq record; a press on a
 * tab stores its key, and the next render picks the list from it. Each question holds its own open
 * state, so several can be open at the same time.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { Faq, LandingContent } from '../landingContent';

/**
 * The answer is mounted only while open, and the testID changes with it: index 2 gives faq_2 when
 * closed and faq_2_expanded when open. The list keys each question by its text, so texts must be
 * unique within a subject, and an open question that the next subject lacks is unmounted and comes
 * back closed.
 */
const Question = ({ faq: { question, answer }, index }: { faq: Faq; index: number }) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.item}>
      <PressArea
        accessibilityState={{ expanded: isOpen }}
        activeOpacity={0.6}
        onPress={() => setOpen(!isOpen)}
        style={styles.question}
        testID={`faq_${index}${isOpen ? '_expanded' : ''}`}
      >
        <BaseText look={[styles.questionText, isOpen && styles.openText]}>{question}</BaseText>
        <KitImage source={COMMON_ICONS.arrowGreyDown} style={[styles.arrow, isOpen && styles.turned]} />
      </PressArea>
      {isOpen && <BaseText look={styles.answer}>{answer}</BaseText>}
    </View>
  );
};

/** Questions and answers by subject. */
export const FaqTabs = ({ faq }: { faq: LandingContent['faq'] }) => {
  const tabs = Object.keys(faq);
  const [chosen, choose] = useState('');
  // Worked out on each render, not stored, so a chosen subject that a newer faq no longer holds
  // falls back to the first key. With no keys at all this is undefined and nothing is drawn.
  const shown = faq[chosen] ? chosen : tabs[0];
  if (shown === undefined) return null;
  return (
    <>
      <ScrollView
        contentContainerStyle={styles.tabs}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
      >
        {tabs.map((tab) => (
          <PressArea
            key={tab}
            accessibilityRole="tab"
            accessibilityState={{ selected: tab === shown }}
            onPress={() => choose(tab)}
            style={[styles.tab, tab === shown && styles.chosen]}
          >
            <BaseText look={[styles.tabText, tab === shown && styles.chosenText]}>{tab}</BaseText>
          </PressArea>
        ))}
      </ScrollView>
      <View style={styles.list}>
        {faq[shown]?.map((one, index) => (
          <Question key={one.question} faq={one} index={index} />
        ))}
      </View>
    </>
  );
};

/**
 * The chosen style changes colours only and keeps the border of 1, so a tab's frame does not grow
 * when it is selected. The answer's margin of -4 cuts the question's bottom padding of 16 to a
 * visible 12.
 */
const styles = StyleSheet.create({
  tabs: { gap: 8, paddingHorizontal: 24 },
  tab: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: VELTO_COLORS.paleGrey12,
    borderRadius: 18,
  },
  chosen: { borderColor: VELTO_COLORS.purple, backgroundColor: VELTO_COLORS.purple },
  tabText: { fontFamily: FONTS.appFont, fontSize: 13, lineHeight: 18, color: VELTO_COLORS.grey20 },
  chosenText: { ...FONTS.getFontStyle('500'), color: VELTO_COLORS.white },
  list: { marginTop: 8, paddingHorizontal: 24 },
  item: { borderBottomWidth: 1, borderBottomColor: VELTO_COLORS.paleGrey12 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  questionText: {
    flex: 1,
    fontFamily: FONTS.appFont,
    fontSize: 15,
    lineHeight: 21,
    color: VELTO_COLORS.grey20,
  },
  openText: FONTS.getFontStyle('500'),
  arrow: { width: 20, height: 20 },
  turned: { transform: [{ rotate: '180deg' }] },
  answer: {
    marginTop: -4,
    paddingBottom: 16,
    fontFamily: FONTS.appFont,
    fontSize: 14,
    lineHeight: 21,
    color: VELTO_COLORS.grey5,
  },
});
