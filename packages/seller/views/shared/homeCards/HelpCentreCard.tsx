/*
 * Renders a card with one button that opens the support page in the seller web view, for owners
 * alone. The source prop picks one of two style sheets and also goes into the navigation data and
 * the click event, so one value steers both looks and tracking. A press navigates first and then
 * records the event.
 */
import { StyleSheet } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { moderateScale } from '@tavreno/common/ui/theme/wholeScaling';
import { trackEvent } from '../analytics';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { SELLER_URLS } from '../SELLER_URLS';
import { EA, EC } from '../sellerEvents';
import { useSellerSelector } from '../state/useSellerSelector';
import { UserSelectors } from '../UserSelectors';
import { useSellerNavigation } from '../useSellerNavigation';

const { HELP_CENTRE, SUPPORT_TEXT, TEXT_PROFILE_TAB, VISIT_HELP_CENTRE } = SELLER_CONSTANTS;

interface HelpCentreCardProps {
  /** Where it stands. On their own page it has a look of its own. */
  source?: string;
}

/** Leads owners to our help centre. Others have none. */
export const HelpCentreCard = ({ source }: HelpCentreCardProps) => {
  const { navigate } = useSellerNavigation();
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  // Stands below both hooks, since React needs the same hooks in the same order on every render,
  // whether or not the user is an owner.
  if (!isOwner) return null;

  // Any source but TEXT_PROFILE_TAB gives homeLook, and so does a missing one. The button's title
  // colour later compares look with homeLook by identity, so look must stay one of these two
  // objects and not a merged copy.
  const look = source === TEXT_PROFILE_TAB ? profileLook : homeLook;
  const open = (): void => {
    // Without a source, spreading the falsy value adds nothing, so gaData holds cta alone and has
    // no sourceScreen key.
    navigate('SELLER_WEBVIEW_SCREEN', {
      url: SELLER_URLS.tavrenoSupport,
      useUrl: true,
      screenName: HELP_CENTRE,
      title: HELP_CENTRE,
      gaData: { ...(source && { sourceScreen: source }), cta: VISIT_HELP_CENTRE },
    });
    trackEvent(EC.OWNER_PAYMENT, EA.HELP_CENTRE_CLICKED, source ? { label: source } : {});
  };
  return (
    <Card style={look.card} testID="helpCentreCard">
      <RoleText kind="heading" style={look.title}>
        {SUPPORT_TEXT}
      </RoleText>
      <ActionButton
        containerStyle={[styles.button, look.button]}
        onPress={open}
        testID="visitHelpCentre"
        title={VISIT_HELP_CENTRE}
        titleColor={look === homeLook ? ROLES.light.accent : COLORS.white}
        titleStyle={styles.label}
      />
    </Card>
  );
};

/**
 * Must keep the same three keys as profileLook, since the card reads card, title and button from
 * whichever was picked.
 */
const homeLook = StyleSheet.create({
  card: { marginHorizontal: 16, paddingVertical: moderateScale(24) },
  title: { letterSpacing: 0.96 },
  button: { width: moderateScale(150), marginTop: moderateScale(24), backgroundColor: ROLES.light.inset },
});

const profileLook = StyleSheet.create({
  card: { paddingVertical: moderateScale(16) },
  title: { opacity: 0.7 },
  button: { alignSelf: 'stretch', marginTop: moderateScale(16), backgroundColor: ROLES.light.accent },
});

const styles = StyleSheet.create({
  button: { height: moderateScale(44), borderRadius: 10 },
  label: { ...FONTS.getFontStyle('500'), fontSize: 14, lineHeight: 20 },
});
