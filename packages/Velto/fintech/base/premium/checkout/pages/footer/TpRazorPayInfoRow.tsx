/*
 * A pressable line of small print with a shield icon, which names the gateway and stresses two
 * phrases in the sentence. It keeps no state; the press goes to the caller.
 */
import { StyleSheet } from 'react-native';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';

/**
 * Read once, when the module loads. The last two are passed as the words to highlight, so they
 * should appear in razorpay_info just as written.
 */
const { razorpay_info, hundred_secure, razorpay } = checkoutStrings;

/** Says who stands behind the payment. */
export const TpRazorPayInfoRow = ({ onRazorPayClick }: { onRazorPayClick: () => void }) => (
  <PressArea hitSlop={8} onPress={onRazorPayClick} style={styles.row} testID="checkout_trust">
    <ShieldCheck color={COLORS.darkGreen} size={16} />
    <HighlightedText
      highlightStyle={styles.strong}
      style={[TEXT_STYLES.note, styles.text]}
      text={razorpay_info}
      wordsToHighlight={[hundred_secure, razorpay]}
    />
  </PressArea>
);

/**
 * The text style comes after the shared note style in the array, so its size and colour win.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, marginTop: 10 },
  text: { flexShrink: 1, fontSize: 11, color: COLORS.grey10 },
  strong: { fontFamily: FONTS.appFontMedium, color: COLORS.black2 },
});
