/*
 * Draws a whole listing card: pictures and title on top, a row of facts below, and then the
 * buttons. The quick filter that is chosen decides, together with the listing, which facts and
 * buttons are considered. The buttons are then narrowed to those with an action that the state
 * offers now. Pressing the card or its title opens the same details modal.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { canBoost } from '../actions/boostListing';
import { getListingCardsCtasAction } from '../actions/getListingCardsCtasAction';
import type { ListingTarget } from '../actions/ListingAction';
import { listingActionTable } from '../actions/listingActionTable';
import { isListingCtaVisible } from '../card/isListingCtaVisible';
import { serviceOfListing } from '../card/listingFacts';
import { CardFrame } from '../cards/CardFrame';
import { ListingCardButtons } from '../cards/ListingCardButtons';
import { QUICK_FILTERS_LISTINGS } from '../filters/listingFilterVocabulary';
import type { ListingRecord } from '../ListingRecord';
import { ListingSelectors } from '../lists/ListingSelectors';
import { ListingCardImages } from './ListingCardImages';
import { ListingCardTitle } from './ListingCardTitle';
import { newCardCtas, newCardFacts } from './newCardFacts';

/** Those of the card’s buttons that the seller can use now. */
const useButtons = (listing: ListingRecord, quickFilter: string) => {
  // An unset is_commercial becomes false here, so the checks below get a plain boolean.
  const target: ListingTarget = {
    listing,
    service: serviceOfListing(listing),
    isCommercial: listing.is_commercial === true,
  };
  // This has to come before the list of buttons, which takes it as an argument.
  const mayBoost = useSellerSelector((state) =>
    isListingCtaVisible('BOOST', listing, canBoost(state, target)),
  );
  const ctas = newCardCtas(quickFilter, listing, mayBoost);
  // The names are joined into one string because strings compare by value, while a new array would
  // look like a change at each read of the state. This relies on names without spaces. One offered
  // action is enough to keep a button. If none is offered, splitting the empty string gives one
  // empty name, which matches no button.
  const offered = useSellerSelector((state) =>
    ctas
      .filter(({ actions }) => actions.some((name) => listingActionTable[name].isOffered(state, target)))
      .map(({ cta }) => cta)
      .join(' '),
  ).split(' ');
  // Filtering the original list keeps the buttons in their given order and brings their titles
  // back, which the string didn't carry.
  return ctas
    .filter(({ cta }) => offered.includes(cta))
    .map(({ title, cta }) => ({ name: cta, title, run: getListingCardsCtasAction(cta, listing) }));
};

/** A listing, with what its seller should know and do about it. */
export const NewListingCard = ({ listing }: { listing: ListingRecord }) => {
  const navigation = useSellerNavigation();
  // An empty quick filter counts as ALL, as does an unset one.
  const quickFilter = useSellerSelector(ListingSelectors.getQuickFilter) || QUICK_FILTERS_LISTINGS.ALL;
  const buttons = useButtons(listing, quickFilter);
  const open = (): void => navigation.navigate('LISTING_DETAILS_MODAL', { listing });
  return (
    <CardFrame onPress={open} testID="newListingCard">
      <View style={styles.top}>
        <ListingCardImages listing={listing} />
        <ListingCardTitle listing={listing} openListingModal={open} />
      </View>
      <View style={styles.facts}>
        {newCardFacts(quickFilter, listing).map(({ label, value }) => (
          <View key={label} style={styles.fact}>
            <RoleText kind="note" style={styles.label} tone="quiet">
              {label}
            </RoleText>
            <RoleText kind="note" numberOfLines={3}>
              {value}
            </RoleText>
          </View>
        ))}
      </View>
      <ListingCardButtons actions={buttons} />
    </CardFrame>
  );
};

/**
 * The facts share the width equally, however long their texts are.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', columnGap: 12, paddingTop: 4 },
  facts: {
    flexDirection: 'row',
    columnGap: 10,
    paddingTop: 10,
    borderTopWidth: 1,
    borderColor: ROLES.light.line,
  },
  fact: { flex: 1, rowGap: 2 },
  label: { fontSize: 11, lineHeight: 14 },
});
