/*
 * Shows owners a banner that opens a video about fraud in the app's web view. The user's role
 * decides whether it appears at all, and the network state whether a press does anything. The
 * address and texts come from shared constants, and the navigation parameters also tell the web
 * view where the visit began.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { NetInfoSelectors } from '../NetInfoSelectors';
import { RENEWAL_IMAGES } from '../RENEWAL_IMAGES';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { SELLER_URLS } from '../SELLER_URLS';
import { useSellerSelector } from '../state/useSellerSelector';
import { UserSelectors } from '../UserSelectors';
import { useSellerNavigation } from '../useSellerNavigation';

const {
  FRAUD_ALERT_BANNER,
  FRAUD_ALERT_BANNER_CTA,
  FRAUD_ALERT_BANNER_TEXT,
  FRAUD_ALERT_BANNER_TITLE,
  SCREEN_NAME_SELLER_HOME,
} = SELLER_CONSTANTS;

/** Shows owners how others try to cheat them. */
export const FraudAlertBanner = () => {
  const { navigate } = useSellerNavigation();
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  const isOffline = useSellerSelector(NetInfoSelectors.isOffline);
  // Stands below the hooks on purpose: React needs the same hooks in each render, and the role may
  // change while the banner is mounted.
  if (!isOwner) return null;
  const open = (): void => {
    // The banner stays visible offline, but a press ends here without any message.
    if (isOffline) return;
    // `FRAUD_ALERT_BANNER` names the screen and the pressed item for analytics, while the title
    // repeats the words of the banner's own link.
    navigate('SELLER_WEBVIEW_SCREEN', {
      url: SELLER_URLS.ownerFraudAlertVideo,
      useUrl: true,
      screenName: FRAUD_ALERT_BANNER,
      title: FRAUD_ALERT_BANNER_CTA,
      gaData: { sourceScreen: SCREEN_NAME_SELLER_HOME, cta: FRAUD_ALERT_BANNER },
    });
  };
  return (
    <PressArea onPress={open} style={styles.card} testID="fraudAlertBanner">
      <KitImage resizeMode="contain" source={RENEWAL_IMAGES.fraudAlert} style={styles.picture} />
      <View style={styles.texts}>
        <RoleText kind="heading">{FRAUD_ALERT_BANNER_TITLE}</RoleText>
        <RoleText kind="note" tone="quiet">
          {FRAUD_ALERT_BANNER_TEXT}
        </RoleText>
        <RoleText style={styles.action} tone="accent">
          {FRAUD_ALERT_BANNER_CTA}
        </RoleText>
      </View>
    </PressArea>
  );
};

/**
 * The texts take the width left beside the 72 wide picture and the gap of 12. There is no outer
 * margin, so spacing is up to the parent.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 16,
    borderRadius: 10,
    backgroundColor: ROLES.light.card,
  },
  picture: { width: 72, height: 66 },
  texts: { flex: 1, rowGap: 4 },
  action: { alignSelf: 'flex-end' },
});
