/*
 * Lays a welcome text and the WhatsApp link side by side, and lets them wrap onto two lines where
 * the width is too small. Inside the text the words of TAVRENO_QUESTION get a heavier font.
 */
import { StyleSheet, View } from 'react-native';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { PostViaWhatsAppLink } from './PostViaWhatsAppLink';

/**
 * BASIC_LC is the very value that PostViaWhatsAppLink compares its source with; another one would
 * silence its click event.
 */
const { BASIC_LC, NEW_TAVRENO_LETS_START, TAVRENO_QUESTION } = SELLER_CONSTANTS;

/** Over the form, for who has no offer that runs out. */
export const PostPropertyWelcomeRow = () => (
  <View style={styles.row}>
    <HighlightedText
      highlightStyle={FONTS.getFontStyle('500')}
      style={styles.text}
      text={NEW_TAVRENO_LETS_START}
      wordsToHighlight={[TAVRENO_QUESTION]}
    />
    <PostViaWhatsAppLink source={BASIC_LC} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  text: { ...TEXT_STYLES.body, color: ROLES.light.text },
});
