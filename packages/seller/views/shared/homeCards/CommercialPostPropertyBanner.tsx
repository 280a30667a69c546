/*
 * Shows a card with a picture, two texts and a button that starts posting a commercial property.
 * The button calls `uploadListing` directly and afterwards reports the click, provided the user's
 * id is known. The card has no condition of its own, so whoever places it decides who sees it.
 */
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { trackEvent } from '../analytics';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { EA, EC } from '../sellerEvents';
import { useSellerSelector } from '../state/useSellerSelector';
import { uploadListing } from '../uploadListing';
import { UserSelectors } from '../UserSelectors';
import { HOME_CARD_IMAGES } from './HOME_CARD_IMAGES';

/**
 * Taken out once, when the module loads. Some of these serve both as words on the card and as
 * values in the analytics event.
 */
const {
  ADD_COMMERCIAL_PROPERTY,
  COMMERCIAL_PROP_POST,
  GET_LEADS_AT_ZERO_COST,
  LIST_COMMERCIAL_PROPERTY_FOR_FREE,
  OWNER_DASHBOARD,
} = SELLER_CONSTANTS;

/** Invites owners to post a shop or an office as well. */
export const CommercialPostPropertyBanner = () => {
  // Needed only for the event; the card looks the same without it.
  const uuid = useSellerSelector(UserSelectors.getUserUuid);
  const post = (): void => {
    // Comes before the check of the id, so posting starts even for a user without one. Moving it
    // below the return would leave the button dead for them.
    uploadListing({ source: OWNER_DASHBOARD, cta: COMMERCIAL_PROP_POST, isCommercial: true });
    if (!uuid) return;
    // `cta` here is the button's visible label, while `uploadListing` gets `COMMERCIAL_PROP_POST`
    // as its `cta`; the event carries that value as `banner_type`. Rewording the button therefore
    // changes what is reported.
    trackEvent(EC.OWNER_DASHBOARD, EA.CLICK, {
      userId: uuid,
      screen: EC.OWNER_DASHBOARD,
      banner_type: COMMERCIAL_PROP_POST,
      cta: ADD_COMMERCIAL_PROPERTY,
    });
  };
  return (
    <Card style={styles.card} testID="commercialPostProperty">
      <View style={styles.row}>
        <KitImage source={HOME_CARD_IMAGES.commercial} style={styles.picture} />
        <View style={styles.words}>
          <RoleText kind="heading" style={styles.title}>
            {LIST_COMMERCIAL_PROPERTY_FOR_FREE}
          </RoleText>
          <RoleText kind="note" tone="quiet">
            {GET_LEADS_AT_ZERO_COST}
          </RoleText>
        </View>
      </View>
      <ActionButton
        containerStyle={styles.button}
        onPress={post}
        testID="postCommercial"
        title={ADD_COMMERCIAL_PROPERTY}
        titleColor={COLORS.white}
        titleStyle={styles.label}
      />
    </Card>
  );
};

/**
 * Picture and corners grow with `scale`, whereas the button's height and the margins are fixed.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, borderRadius: scale(10) },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  picture: { width: scale(70), height: scale(70) },
  words: { flex: 1, rowGap: 4 },
  title: { lineHeight: 18 },
  button: {
    alignSelf: 'flex-end',
    height: 38,
    marginTop: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: ROLES.light.accent,
  },
  label: { ...FONTS.getFontStyle('500'), fontSize: 14, lineHeight: 18 },
});
