/*
 * Draws a row with two texts and a button that leads to the package screen. A press first sends a
 * click event, then navigates with the listing’s kind and service, so that the next screen knows
 * where the owner came from.
 */
import Rocket from 'lucide-react-native/icons/rocket';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC, hookNames } from '../../shared/sellerEvents';
import { useSellerNavigation } from '../../shared/useSellerNavigation';

const {
  ENQUIRIES,
  LEAD_ASSURANCE_BANNER,
  OWNER_LEADS_REWAMP,
  STAND_OUT_WITH_OWNER_PACKAGES,
  UPGRADE_NOW_CTA,
  WANT_SELL_FASTER,
} = SELLER_CONSTANTS;
/**
 * Shared by the event and the route, so that a click and the screen it opens carry the same name.
 */
const hook_name = hookNames.OWNER_ENQUIRIES_UPGRADE;

/** Leads an owner to the packages: their listing has none. */
export const OwnerEnquiriesUpgradeHook = ({
  isCommercial = false,
  service,
}: {
  /**
   * Left out, it goes to the package screen as false, not as undefined.
   */
  isCommercial?: boolean;
  service: string;
}) => {
  const navigation = useSellerNavigation();
  const openPackages = (): void => {
    trackEvent(EC.OWNER_ENQUIRIES_UPGRADE_HOOK, EA.CLICK, { hook_name, hook_screen: OWNER_LEADS_REWAMP });
    // Here hook_screen is ENQUIRIES, while the event takes OWNER_LEADS_REWAMP. Change one and the
    // other stays as it is.
    navigation.navigate('OWNER_PACKAGE_INFO_SCREEN', {
      originalSource: LEAD_ASSURANCE_BANNER,
      from: ENQUIRIES,
      isCommercial,
      service,
      hook_screen: ENQUIRIES,
      hook_name,
    });
  };
  return (
    <View style={styles.row} testID="upgradeHook">
      <Rocket color={ROLES.light.success} size={20} />
      <View style={styles.texts}>
        <RoleText>{WANT_SELL_FASTER}</RoleText>
        <RoleText kind="note" tone="quiet">
          {STAND_OUT_WITH_OWNER_PACKAGES}
        </RoleText>
      </View>
      <PressArea onPress={openPackages} style={styles.button}>
        <RoleText tone="accent">{UPGRADE_NOW_CTA}</RoleText>
      </PressArea>
    </View>
  );
};

/**
 * The row has no padding on the right, since the button brings its own 12. The texts take the
 * width that is left and wrap there.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    paddingLeft: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '#cfe0d8',
    backgroundColor: '#f4faf7',
  },
  texts: { flex: 1 },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
});
