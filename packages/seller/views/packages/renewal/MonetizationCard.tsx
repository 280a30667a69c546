/*
 * Turns one monetization item into a card whose theme decides its colours, its content and what a
 * press does. A milestone shows a sentence with a label in it, other themes a list of packages.
 * Presses from both come together in press, which sends the event and then navigates, places an
 * opportunity or opens the renewal dialog. Two flags hold which dialog is open, and the name of
 * the package waits in state between the press and the confirmation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { SellerConfirmationDialog } from '../../shared/widgets/SellerConfirmationDialog';
import { BrokerPackagesSelectors } from '../broker/brokerPackages';
import { InterestRecordedDialog } from './InterestRecordedDialog';
import { MonetizationPoints } from './MonetizationPoints';
import { fromDashboard, placeOpportunity, type Opportunity } from './opportunity';
import type { MonetizationItem, MonetizationPackage } from './readMonetization';

const {
  DISCOUNT_BANNER_CAMPAIGN_NAME,
  GENERIC_MONETIZATION_CARD,
  MONETIZATION_THEME_MILESTONE,
  MONETIZATION_THEME_PROMO,
  MONETIZATION_THEME_WARN,
  PRIME_OWNER_UPGRADE,
  RENEW_PACKAGE_CANCEL_TEXT,
  RENEW_PACKAGE_CONFIRMATION_DIALOG_TEXT,
  RENEW_PACKAGE_CONFIRMATION_DIALOG_TITLE,
  RENEW_PACKAGE_CONFIRMATION_TEXT,
  SOURCE_RENEW_PACKAGE,
} = SELLER_CONSTANTS;
const { PACKAGE_INTEREST_OPEN, RENEW_INTEREST_OPEN, SUBSCRIPTION_VIEWED } = Analytics.EVENT_ACTION;

/**
 * Event action for each theme. A theme that isn't listed here is pressed without an event.
 */
const PRESSED: Readonly<Record<string, string>> = {
  [MONETIZATION_THEME_PROMO]: PACKAGE_INTEREST_OPEN,
  [MONETIZATION_THEME_WARN]: RENEW_INTEREST_OPEN,
  [MONETIZATION_THEME_MILESTONE]: SUBSCRIPTION_VIEWED,
};

/** A title on an offer is white, any other black. */
const BACKGROUNDS = {
  festive: ['#b3261e', '#e0701c'],
  promo: { offer: ['#5e23dc', '#8a4bf0'], plain: ['#efe8ff', '#f8f5ff'] },
  warn: { offer: ['#a84300', '#c85a10'], plain: ['#ffe9d1', '#fff6ea'] },
  other: { offer: ['#0b5c8a', '#1878ad'], plain: ['#dff1fb', '#f2fafe'] },
} as const;

/**
 * Used when the item brings no colour of its own. A festive promo has a single pair, with or
 * without offers; a warning with offers gets #a84300 to #c85a10, and a theme that is neither promo
 * nor warning falls to the blue pairs.
 */
const backgroundOf = ({ theme, hasOffers, isFestive }: MonetizationItem): readonly string[] => {
  const look = hasOffers ? 'offer' : 'plain';
  if (theme === MONETIZATION_THEME_PROMO) return isFestive ? BACKGROUNDS.festive : BACKGROUNDS.promo[look];
  return BACKGROUNDS[theme === MONETIZATION_THEME_WARN ? 'warn' : 'other'][look];
};

/**
 * The part that upgrade and renewal requests share. They differ in the source, and in the
 * onSuccess that only an upgrade adds.
 */
const requestOf = (name: string, source: string): Opportunity => ({
  ...fromDashboard(),
  body: { text: name, campaign_name: DISCOUNT_BANNER_CAMPAIGN_NAME },
  utm_campaign: GENERIC_MONETIZATION_CARD,
  source,
  from: GENERIC_MONETIZATION_CARD,
});

/**
 * Puts the label in place of {}. The text is split at spaces, so the mark is found only as a word
 * by itself: "You got {} enquiries" with the label 25 reads "You got 25 enquiries", while "{},"
 * would stay as it is. Each piece brings its own space, because the split took them away.
 */
const SubscriptionText = ({ item, onPress }: { item: MonetizationItem; onPress: () => void }) => {
  const { text, label } = item.description;
  if (!text) return null;
  return (
    <RoleText>
      {text.split(' ').map((word, index) =>
        word === '{}' ? (
          <BaseText
            key={index}
            accessibilityRole={item.clickable ? 'link' : undefined}
            look={styles.label}
            onPress={item.clickable ? onPress : undefined}
            testID="milestoneLabel"
          >
            {`${label} `}
          </BaseText>
        ) : (
          `${word} `
        ),
      )}
    </RoleText>
  );
};

interface PackageCardProps {
  item: MonetizationPackage;
  isPromo: boolean;
  onPress: () => void;
}

/**
 * An empty title or action label leaves its element out, so a package without a label shows its
 * points and offers nothing to press.
 */
const PackageCard = ({ item: { title, points, action }, isPromo, onPress }: PackageCardProps) => (
  <View style={styles.package}>
    {title !== '' && <RoleText kind="heading">{title}</RoleText>}
    <MonetizationPoints isPromo={isPromo} points={points} />
    {action.label !== '' && (
      <ActionButton
        backgroundColor={ROLES.light.accent}
        containerStyle={styles.button}
        onPress={onPress}
        testID="monetizationAction"
        title={action.label}
        titleColor={ROLES.light.card}
      />
    )}
  </View>
);

/** Invites a paying seller to a better package, warns of one that ends, or tells what theirs has brought. */
export const MonetizationCard = ({ item }: { item: MonetizationItem }) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  // Sends package presses to the onboarding page instead of a request. The milestone label calls
  // press directly and isn't touched by it.
  const showDigitizationCard = useSellerSelector(BrokerPackagesSelectors.getShowDigitizationCard);
  /** The package that is to be renewed. */
  const [renewed, setRenewed] = useState('');
  // Asks before a renewal is requested; the dialog below opens after an upgrade request has
  // succeeded. They are separate since each belongs to another theme's path.
  const [renewPackageDialogVisible, setRenewPackageDialogVisible] = useState(false);
  const [showAfterUpgradeDialog, setShowAfterUpgradeDialog] = useState(false);

  const { theme, title, subtitle, hasOffers } = item;
  const isMilestone = theme === MONETIZATION_THEME_MILESTONE;
  // A package without a title goes by the title of the card, in requests and on the features page
  // alike.
  const nameOf = (one?: MonetizationPackage): string => one?.title || title;

  const upgrade = (name: string): void =>
    void dispatch(
      placeOpportunity({
        ...requestOf(name, DISCOUNT_BANNER_CAMPAIGN_NAME),
        // The thanks wait for success, so a request that doesn't succeed leaves the card as it
        // was.
        onSuccess: () => setShowAfterUpgradeDialog(true),
      }),
    );
  // Called with a package from the list, and without one from the milestone label. The event goes
  // first, before the theme decides the rest, so it is sent even if the seller then cancels the
  // renewal.
  const press = (one?: MonetizationPackage): void => {
    const action = PRESSED[theme];
    if (action) trackEvent(Analytics.EVENT_CATEGORY.DASHBOARD_MONETIZATION, action, { card_name: item.key });
    // Only a promo looks at the action key: PRIME_OWNER_UPGRADE asks for the call at once, and
    // other keys open the features page, where it can be asked for. The title is filled in on a
    // copy, since that page uses it as heading and request text.
    if (theme === MONETIZATION_THEME_PROMO && one) {
      if (one.action.key === PRIME_OWNER_UPGRADE) upgrade(nameOf(one));
      else navigation.navigate('RENEWAL_FEATURES', { item: { ...one, title: nameOf(one) } });
    }
    // Nothing is requested yet. The name is kept because the dialog's confirmation arrives later
    // and without the package; a card may hold several.
    if (theme === MONETIZATION_THEME_WARN) {
      setRenewed(nameOf(one));
      setRenewPackageDialogVisible(true);
    }
    if (isMilestone) navigation.navigate('MY_PACKAGES_SCREEN');
  };
  /** Who can buy in the app needs no call. */
  const pressPackage = (one: MonetizationPackage): void => {
    // This way skips press altogether, so neither its event nor its dialogs come into play.
    if (showDigitizationCard) navigation.navigate('BROKER_ONBOARDING_PKG_SCREEN');
    else press(one);
  };
  const closeRenewal = (): void => setRenewPackageDialogVisible(false);
  // Closes the dialog before the request goes out, so it doesn't wait for an answer. The name
  // stays in state, and closing doesn't clear it; the next press on a warning overwrites it. No
  // onSuccess is given, so the thanks dialog belongs to upgrades only.
  const renew = (): void => {
    closeRenewal();
    dispatch(placeOpportunity(requestOf(renewed, SOURCE_RENEW_PACKAGE)));
  };

  // A gradient needs two colours, so the item's own one is given twice and comes out flat. It wins
  // over the theme's pair.
  return (
    <Gradient
      colors={item.backgroundColor ? [item.backgroundColor, item.backgroundColor] : backgroundOf(item)}
      style={styles.card}
      testID={SELLER_TEST_IDS.MONETIZATION_CARD}
    >
      {title !== '' && (
        <RoleText kind="heading" style={hasOffers && styles.offerTitle}>
          {title}
        </RoleText>
      )}
      {subtitle !== '' && (
        <RoleText kind="note" style={hasOffers && styles.offerSubtitle} tone="quiet">
          {subtitle}
        </RoleText>
      )}
      {isMilestone ? (
        <SubscriptionText item={item} onPress={() => press()} />
      ) : (
        item.packages.map((one, index) => (
          <PackageCard
            key={index}
            isPromo={theme === MONETIZATION_THEME_PROMO}
            item={one}
            onPress={() => pressPackage(one)}
          />
        ))
      )}
      <SellerConfirmationDialog
        cancelText={RENEW_PACKAGE_CANCEL_TEXT}
        confirmationText={RENEW_PACKAGE_CONFIRMATION_TEXT}
        dialogText={RENEW_PACKAGE_CONFIRMATION_DIALOG_TEXT}
        dialogTitle={RENEW_PACKAGE_CONFIRMATION_DIALOG_TITLE}
        isVisible={renewPackageDialogVisible}
        onBackdropPress={closeRenewal}
        onCancel={closeRenewal}
        onConfirm={renew}
      />
      <InterestRecordedDialog
        onBackButtonPress={() => setShowAfterUpgradeDialog(false)}
        visible={showAfterUpgradeDialog}
      />
    </Gradient>
  );
};

/**
 * White for the subtitle too when there are offers, slightly see-through so that it stays behind
 * the title.
 */
const styles = StyleSheet.create({
  card: { rowGap: 10, padding: 16, borderRadius: 10 },
  offerTitle: { textAlign: 'center', color: '#ffffff' },
  offerSubtitle: { textAlign: 'center', color: '#ffffffd9' },
  label: { color: '#0b6bcb' },
  package: { rowGap: 10, padding: 12, borderRadius: 8, backgroundColor: ROLES.light.card },
  button: { alignSelf: 'flex-start', height: 40, marginTop: 4, paddingHorizontal: 16 },
});
