/*
 * Shows a row of cards that scrolls sideways, one for each add-on an owner can buy.
 * `getAddOnOffers` supplies the offers, each already joined to a listing and a price. A card adds
 * the icon and the fallback text from the benefits in the state, and a press hands the offer's
 * listing and package type to the order review.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { goToOrderReviewScreen } from '../../packages/goToOrderReviewScreen';
import { HOME_OFFER_TEXTS } from '../../packages/home/HOME_OFFER_TEXTS';
import { OwnerOrderReviewSelectors } from '../../packages/owner/ownerOrderReview';
import { getPackagePricesInfo } from '../../packages/owner/packagePrices';
import { getOwnerReviewPaymentInfo } from '../../packages/review/packageBenefit';
import { displayPrice } from '../../shared/displayPrice';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EC } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { getAddOnOffers, type PricedAddOn } from './addOnOffers';

/**
 * Used both as the screen an order comes from and as its hook screen, so the two can't drift
 * apart.
 */
const { OWNER_DASHBOARD: screen } = SCREENS;

const ListingAddOnCard = ({ offer }: { offer: PricedAddOn }) => {
  const dispatch = useSellerDispatch();
  const packagePricesInfo = useSellerSelector(getPackagePricesInfo);
  // Falls back to empty text, as `String(undefined)` would put the word 'undefined' into the
  // label.
  const userId = useSellerSelector(UserSelectors.getProfileUuid) ?? '';
  // The default covers benefits that aren't in the state yet, so the lookup below gets an object
  // to read from.
  const { benefitsData = {} } = useSellerSelector(OwnerOrderReviewSelectors.getBenefits);
  const { key, header, buttonTitle, banner, hookName, listing, price } = offer;
  const { Icon, text } = getOwnerReviewPaymentInfo({ name: key, data: price }, benefitsData);
  // Orders for the listing that came with the offer, which need not be the one in front on the
  // dashboard. The label repeats its id as text beside the whole listing.
  const order = (): void =>
    goToOrderReviewScreen({
      packagePricesInfo,
      listingInfo: listing,
      packageType: key,
      source: banner,
      dispatch,
      category: EC.OWNER_DASH_ADD_CAROUSEL,
      screen,
      hookName,
      hookScreen: screen,
      label: { userId: String(userId), listing_id: String(listing.id), banner_name: banner, screen },
    });
  // The price's own description wins, and the general benefit text steps in when that is empty.
  // The header is told whether the home is for rent. A price without `discountedPrice` is shown as
  // 0.
  return (
    <PressArea onPress={order} style={styles.card} testID={`addOn_${key}`}>
      <Icon color={ROLES.light.accent} size={20} />
      <RoleText kind="note" style={styles.header}>
        {header(listing.serviceKey === SELLER_CONSTANTS.SERVICE_RENT)}
      </RoleText>
      <RoleText kind="note" style={styles.text} tone="quiet">
        {textOf(price.description) || text}
      </RoleText>
      <View style={styles.button}>
        <RoleText kind="note" style={styles.header} tone="accent">
          {buttonTitle(displayPrice(price.discountedPrice ?? 0, false))}
        </RoleText>
      </View>
    </PressArea>
  );
};

/** What an owner can buy for their homes besides a package. */
export const AddOnsSection = () => {
  // Offers need distinct keys, since the key tells the cards apart in the list and also names them
  // for tests. The title is drawn whatever the number of offers.
  const offers = useSellerSelector(getAddOnOffers);
  return (
    <View>
      <RoleText kind="heading" style={styles.title}>
        {HOME_OFFER_TEXTS.ADD_ONS_TITLE}
      </RoleText>
      <ScrollView contentContainerStyle={styles.cards} horizontal showsHorizontalScrollIndicator={false}>
        {offers.map((offer) => (
          <ListingAddOnCard key={offer.key} offer={offer} />
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * Cards in the row stretch to the tallest one. `flexGrow` on the text takes up the spare height,
 * which keeps the buttons level at the bottom even when one text is shorter.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 12, marginHorizontal: 16 },
  cards: { columnGap: 12, paddingHorizontal: 16 },
  card: {
    width: scale(154),
    minHeight: scale(155),
    rowGap: 6,
    padding: 12,
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 12,
    backgroundColor: ROLES.light.card,
  },
  header: { fontFamily: FONTS.appFontMedium },
  text: { flexGrow: 1 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: ROLES.light.inset,
  },
});
