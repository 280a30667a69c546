/*
 * Draws a shield beside or above a short text about security, some of whose words are bold. The
 * texts carry their own marks for bold, which Runs turns into nested texts. The large form has its
 * own wording and layout, and the row picks its text by what it is about.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';

const IMAGES = imageRegistry({
  shield: () => require('../../assets/img/checkout/secure.webp'),
  largeShield: () => require('../../assets/img/checkout/secureLarge.webp'),
});

/** "%b" stands at both ends of what is bold. */
const TEXTS = {
  payments: '%b100% secure%b payments by %btrusted partners%b',
  information: 'Your information is %b100% secure%b',
};

interface SecurePaymentsProps {
  /** What is safe: the payment, or what the payer tells. */
  about?: keyof typeof TEXTS;
  /** A shield with the words beneath it, for a place where nothing else stands. */
  isLarge?: boolean;
  /** For a place where it is one thing among many. */
  isDull?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Splitting at "%b" puts the bold pieces at odd places. The text about payments gives '', '100%
 * secure', ' payments by ', 'trusted partners' and '', so pieces 1 and 3 are bold. A text that
 * begins with a mark still works, thanks to the empty piece before it. The marks must come in
 * pairs: after a single one the rest of the text would be bold.
 */
const Runs = ({ text, isDull = false }: { text: string; isDull?: boolean }) => (
  <BaseText look={[styles.plain, isDull && styles.dull]} maxFontSizeMultiplier={1.3}>
    {text.split('%b').map((run, index) =>
      index % 2 === 1 ? (
        <BaseText key={index} look={[styles.bold, isDull && styles.dull]}>
          {run}
        </BaseText>
      ) : (
        run
      ),
    )}
  </BaseText>
);

/** Says that it is safe to pay here. */
export const SecurePayments = ({ about = 'payments', isLarge, isDull, style }: SecurePaymentsProps) => {
  // Here the about prop has no effect, and isDull dims only the line at the bottom, not the shield
  // or the words right beneath it.
  if (isLarge)
    return (
      <View style={[styles.column, style]}>
        <KitImage source={IMAGES.largeShield} style={styles.largeShield} />
        <BaseText look={styles.large}>100% secure</BaseText>
        <Runs isDull={isDull} text="payments powered by %btrusted partners%b" />
      </View>
    );
  return (
    <View style={[styles.row, style]}>
      <KitImage source={IMAGES.shield} style={[styles.shield, isDull && styles.dullShield]} />
      <Runs isDull={isDull} text={TEXTS[about]} />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, paddingVertical: 8 },
  shield: { width: 14, height: 14 },
  dullShield: { opacity: 0.4 },
  largeShield: { width: 92, height: 92, marginBottom: 8 },
  plain: { ...TEXT_STYLES.note, flexShrink: 1, color: VELTO_COLORS.lightGrey9F },
  bold: { ...FONTS.getFontStyle('500'), color: VELTO_COLORS.white80 },
  dull: { color: VELTO_COLORS.white35 },
  large: { ...TEXT_STYLES.title, color: VELTO_COLORS.white80 },
});
