/*
 * Draws a banner that greets the partner by name and leads to the earnings page, where new
 * earnings can be looked at. It shows only while the store says that an invoice is ready, and
 * keeps no state of its own. Pressing the button just opens the page, so the banner stays until
 * that status changes.
 */
import BadgeIndianRupee from 'lucide-react-native/icons/badge-indian-rupee';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { UserSelectors } from '../../../shared/UserSelectors';
import { SolidButton } from '../kit/SolidButton';
import { mortgageStrings } from '../mortgageStrings';
import { MortgageUserSelector } from '../mortgageUser';
import { usePartnerPage } from './usePartnerPage';

const { CTAS, PHRASES } = mortgageStrings;

/** New earnings wait until the partner has confirmed them. */
export const EarningsArrivedBanner = () => {
  const isReady = useSellerSelector(MortgageUserSelector.getUserInvoiceReadyStatus);
  // Without a name the greeting still needs a text, or it would read 'undefined'.
  const name = useSellerSelector(UserSelectors.getUserName) ?? '';
  const openPage = usePartnerPage();
  // Comes after the hooks, so that they run in the same order whether or not the banner shows.
  if (!isReady) return null;
  return (
    <View style={styles.banner} testID="earningsArrived">
      <BadgeIndianRupee color={ROLES.light.success} size={32} strokeWidth={1.5} />
      <View style={styles.texts}>
        <RoleText kind="note" tone="quiet">
          {`${PHRASES.CONGRATULATIONS} ${name}!`}
        </RoleText>
        <RoleText style={FONTS.getFontStyle('500')}>{PHRASES.EARNINGS_ARRIVED}</RoleText>
      </View>
      <SolidButton
        borderColor={ROLES.light.accent}
        onPress={() => openPage('myEarnings')}
        paddingVertical={12}
        testID="verifyEarnings"
        title={CTAS.VERIFY}
        width="auto"
      />
    </View>
  );
};

/**
 * The more specific marginBottom wins over margin, so the banner adds no space of its own below.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    margin: 16,
    marginBottom: 0,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
  texts: { flex: 1 },
});
