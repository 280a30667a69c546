/*
 * Draws a lock icon beside a line that asks for an upgrade and, when a plan is named, stresses
 * that plan.
 */
import { StyleSheet, View } from 'react-native';
import { KitImage } from '../../../ui/images/KitImage';
import { HighlightedText } from '../../../ui/text/HighlightedText';
import { COLORS } from '../../../ui/theme/COLORS';
import { FONTS } from '../../../ui/theme/FONTS';
import { CARD_IMAGES } from './CARD_IMAGES';
import { CARD_TEXTS } from './cardTexts';

/** On a locked card: the plan that opens it. */
export const PlanLockStrip = ({ tpPackageName = '' }: { tpPackageName?: string }) => {
  // The same string is appended to the text and given as the words to highlight, so the two match
  // exactly, leading space included. For "Gold" it is " Gold " followed by the plan word.
  const plan = tpPackageName && ` ${tpPackageName} ${CARD_TEXTS.PLAN}`;
  return (
    <View style={styles.strip}>
      <KitImage resizeMode="contain" source={CARD_IMAGES.getLockIcon} style={styles.lock} />
      <HighlightedText
        highlightStyle={styles.plan}
        style={styles.text}
        text={CARD_TEXTS.UPGRADE_AND_UNLOCK_WITH + plan}
        wordsToHighlight={[plan]}
      />
    </View>
  );
};

/**
 * The text may shrink, so a long plan name wraps beside the lock instead of running out of the
 * strip.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  lock: { width: 20, height: 20 },
  text: { flexShrink: 1, fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 18, color: COLORS.white },
  plan: { fontFamily: FONTS.appFontMedium, fontSize: 14 },
});
