/*
 * Draws a card that asks for the verification, in a plain and a warning look. One flag chooses the
 * icon, the colours and the words together; the button and what follows its press come from the
 * shared footer in its single form.
 */
import ScanFace from 'lucide-react-native/icons/scan-face';
import ShieldAlert from 'lucide-react-native/icons/shield-alert';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { KycActionFooter } from './KycActionFooter';
import type { KycNavigation } from './KycNavigation';
import { SELLER_E_KYC } from './SELLER_E_KYC';

interface KycPromptCardProps {
  navigation: KycNavigation;
  /** Beside their listings it is a warning. */
  isListing?: boolean;
  /**
   * Applied last, so the host's values win: the home's card replaces the margins of 15 and 24 with
   * 16 and 0.
   */
  style?: StyleProp<ViewStyle>;
}

const { GAIN_BUYER, VERIFY_NOW, VERIFY_WITH_AADHAAR, WARNING_HEADER, Warning_SUB_HEADER } = SELLER_E_KYC;
const ALARM = '#fdecee';

/** Asks a seller to be verified, within another page. */
export const KycPromptCard = ({ navigation, isListing = false, style }: KycPromptCardProps) => {
  // The icon and the ground are chosen together, so that a warning never mixes with the plain
  // look.
  const Icon = isListing ? ShieldAlert : ScanFace;
  // Goes to the footer as well, whose own white would otherwise show as a strip on the red-tinted
  // card.
  const ground = isListing ? ALARM : COLORS.white;
  return (
    <View style={[styles.card, { backgroundColor: ground }, style]} testID="kycPromptCard">
      <View style={[styles.picture, isListing && styles.warning]}>
        <Icon color={isListing ? ROLES.light.danger : ROLES.light.accent} size={52} strokeWidth={1.4} />
      </View>
      <RoleText kind="heading" style={styles.header} tone={isListing ? 'danger' : 'text'}>
        {isListing ? WARNING_HEADER : VERIFY_WITH_AADHAAR}
      </RoleText>
      <RoleText style={styles.text} tone="quiet">
        {isListing ? Warning_SUB_HEADER : GAIN_BUYER}
      </RoleText>
      <KycActionFooter bgColor={ground} navigation={navigation} singleButton upActionBtnTitle={VERIFY_NOW} />
    </View>
  );
};

/**
 * On a warning the picture's box turns from tinted to white, to stand out from the coloured
 * ground; on the plain card, which is white, it keeps the tint.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', marginHorizontal: 15, marginVertical: 24, padding: 16, borderRadius: 10 },
  picture: {
    width: 162,
    height: 95,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 12,
    borderRadius: 10,
    backgroundColor: ROLES.light.tint,
  },
  warning: { backgroundColor: COLORS.white },
  header: { lineHeight: 21, textAlign: 'center' },
  text: { marginTop: 4, fontSize: 13, textAlign: 'center' },
});
