/*
 * Draws the dark foot of an owner's list, with a title, a text and a button to the packages. Being
 * seen is tracked on mount and a press is tracked before the screen changes, and both events
 * belong to the same category. The press event and the navigation share one description of the
 * place.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC, hookNames } from '../../shared/sellerEvents';
import { useSellerNavigation } from '../../shared/useSellerNavigation';

const { ENQUIRIES, LEADS_BLUR_CTA, LEADS_PAGE, LEAD_TEXT2, UPGRADE_CTA2, VIEW_ALL_LEADS } = SELLER_CONSTANTS;

/**
 * One object for the event and the route, so that the two can't come to name different places. It
 * holds constants only and can live outside the component.
 */
const place = {
  from: LEADS_PAGE,
  screen: ENQUIRIES,
  hook_name: hookNames.leadsViewAll,
  hook_screen: ENQUIRIES,
};

/** The list darkens towards its end: some who stand there can’t be reached without a package. */
export const BlurredLeadsUpgradeCta = ({
  isCommercial = false,
  service,
}: {
  isCommercial?: boolean;
  service: string;
}) => {
  const navigation = useSellerNavigation();
  // The empty list of dependencies makes this count once for each mount, not for each render. If
  // the list takes the footer away and brings it back, it counts again.
  useEffect(() => trackEvent(EC.OWNER_PAYMENT, EA.BLUR_CTA_SEEN), []);
  const openPackages = (): void => {
    trackEvent(EC.OWNER_PAYMENT, EA.BLUR_CTA, place);
    // Takes the shared place along and adds what only the screen needs: the source, the kind of
    // property, the service and the toggle for blocked leads.
    navigation.navigate('OWNER_PACKAGE_INFO_SCREEN', {
      ...place,
      originalSource: LEADS_BLUR_CTA,
      isCommercial,
      service,
      blockedToggle: true,
    });
  };
  return (
    <Gradient
      colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.75)', COLORS.black]}
      style={styles.foot}
      testID="blurredLeads"
    >
      <BaseText look={[TEXT_STYLES.heading, styles.title]}>{VIEW_ALL_LEADS}</BaseText>
      <BaseText look={[TEXT_STYLES.body, styles.text]}>{LEAD_TEXT2}</BaseText>
      <PrimaryButton onPress={openPackages} style={styles.button} title={UPGRADE_CTA2} />
    </Gradient>
  );
};

/**
 * In React Native paddingTop wins over padding whatever their order, so the top gets 88 and the
 * other sides 16. The tall top leaves room for the gradient to darken before the white text
 * begins.
 */
const styles = StyleSheet.create({
  foot: { alignItems: 'center', rowGap: 8, paddingTop: 88, padding: 16, borderRadius: 10 },
  title: { fontSize: 18, textAlign: 'center', color: COLORS.white },
  text: { maxWidth: 280, textAlign: 'center', color: COLORS.white },
  button: { width: '100%', marginTop: 8, backgroundColor: ROLES.light.success },
});
