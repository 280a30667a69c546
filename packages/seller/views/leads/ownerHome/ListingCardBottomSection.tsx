/*
 * Decides what stands at the foot of an owner's listing: a placeholder, a summary of its leads, a
 * single offer button, or nothing. useListingLeads asks for the count and reads both figures from
 * the store, and useListingActions tells which actions the listing allows. listingNextStep turns
 * these facts into one step, and the step picks what is drawn and what a press does.
 */
import { useLayoutEffect } from 'react';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { ListingActionName } from '../../listings/actions/ListingAction';
import { useListingActions } from '../../listings/actions/useListingActions';
import type { ListingToChoose } from '../../listings/chosen/ownerListingChoice';
import { targetOf } from '../../listings/chosen/targetOf';
import { mustBePaid } from '../../shared/mustBePaid';
import { hasLivePackage } from '../../packages/listingPackage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { openBuyers } from '../home/buyerWays';
import type { AskedEnquiries } from '../leadActions';
import { getEnquiries } from '../ofListing/listingEnquiries';
import { getListingLeadTotal } from '../owner/listingLeadTotals';
import { fetchListingSpecificLeads } from '../owner/ownerLeadActions';
import { ListingLeadsSummary } from './ListingLeadsSummary';
import { listingNextStep, type ListingNextStep } from './listingNextStep';
import { openPackagesForListing } from './openPackagesForListing';

const {
  ADD_DETAILS,
  ASSIGN_PACKAGE_CTA,
  LEAD_ASSURANCE_UPGRADE_NOW,
  LISTING_TYPE_REJECTED,
  SERVICE_BUY,
  UPGRADE_TO_GET_MORE_BUYERS,
} = SELLER_CONSTANTS;

/**
 * The steps that end in a button. The other two are drawn in their own way and need no title.
 */
type Offer = Exclude<ListingNextStep, 'loading' | 'leads'>;

/**
 * Each offer must have an entry, so a new step in listingNextStep does not compile until it has a
 * title here. preferUpgrade and upgrade share their title and differ in the test id.
 */
const BUTTONS: Readonly<Record<Offer, readonly [title: string, testID?: string]>> = {
  assignPackage: [ASSIGN_PACKAGE_CTA, 'assign_package_button'],
  preferUpgrade: [UPGRADE_TO_GET_MORE_BUYERS, 'upgrade-now'],
  addDetails: [ADD_DETAILS],
  upgrade: [UPGRADE_TO_GET_MORE_BUYERS],
  upgradeNow: [LEAD_ASSURANCE_UPGRADE_NOW],
};

const OfferButton = ({ offer, onPress }: { offer: Offer; onPress: () => void }) => {
  const [title, testID] = BUTTONS[offer];
  return (
    <PressArea onPress={onPress} style={styles.button} testID={testID}>
      <RoleText style={styles.title}>{title}</RoleText>
      {offer === 'addDetails' && <ArrowRight color={ROLES.light.accent} size={16} />}
    </PressArea>
  );
};

/** How many have asked about it, and how many it would suit. */
const useListingLeads = (listing: ListingToChoose, isCommercial: boolean) => {
  const dispatch = useSellerDispatch();
  // Before it is drawn: nobody is to read for a moment that the count is missing.
  useLayoutEffect(() => {
    // The effect compares the listing by reference, so a new object for the same listing asks for
    // the count again.
    dispatch(fetchListingSpecificLeads({ listing, isCommercial }));
  }, [listing, isCommercial, dispatch]);
  // Carries no filter, so that it serves both lists: the selector below adds the one for matching
  // buyers, and openLeads adds whichever is wanted.
  const asked: AskedEnquiries = { id: listing.id, type: listing.serviceKey, isCommercial };
  const { total, items } = useSellerSelector((state) =>
    getEnquiries(state, { ...asked, filter: 'matching_buyers' }),
  );
  const told = useSellerSelector((state) => getListingLeadTotal(state, { listing, isCommercial }));
  // A total of 0 is kept as told; only a missing one falls back to the number of items loaded so
  // far. Loading counts only while there is no total, so a count that is asked for again leaves
  // the old one on the card instead of the placeholder.
  return {
    asked,
    matchingBuyerLeadsCount: total ?? items.length,
    myLeadsCount: told.total,
    isLoading: told.total === undefined && told.isLoading,
  };
};

interface ListingCardBottomSectionProps {
  listing: ListingToChoose;
  /** Between it and what stands above. */
  hasLine?: boolean;
}

/** Beneath an owner’s listing: what it has brought, or what would bring more. */
export const ListingCardBottomSection = ({ listing, hasLine = false }: ListingCardBottomSectionProps) => {
  const dispatch = useSellerDispatch();
  const target = targetOf(listing);
  const leads = useListingLeads(listing, target.isCommercial);
  const offered = useListingActions(target, ['assignPackage', 'addDetails']);
  // Undefined when the listing does not offer the action. The two results thus serve twice: as
  // facts for listingNextStep and as what the button runs.
  const runOf = (wanted: ListingActionName) => offered.find(({ name }) => name === wanted)?.run;
  const [onAssignPackage, onAddDetails] = [runOf('assignPackage'), runOf('addDetails')];
  const openPackages = (): void => openPackagesForListing(target);
  // Without a filter it opens everybody who has asked; with "matching_buyers", those whom the
  // listing would suit.
  const openLeads = (filter?: AskedEnquiries['filter']): void =>
    void dispatch(openBuyers({ ...leads.asked, filter }));

  // The hooks have all run by here, which the early returns below rely on. A hook added after them
  // would be skipped in some draws.
  const step = listingNextStep({
    ...leads,
    needsPackage: onAssignPackage !== undefined,
    showLeadsSummary: leads.matchingBuyerLeadsCount > 0,
    preferUpgrade: mustBePaid(listing),
    offerAddDetails: onAddDetails !== undefined,
  });
  if (step === 'loading')
    return (
      <Stub>
        <StubBlock height={50} width="100%" />
      </Stub>
    );
  // Decided before the check for rejection, so a rejected listing that has leads still shows them
  // and only loses the offers.
  const hasLeads = step === 'leads';
  // A package wouldn’t bring it back.
  if (!hasLeads && listing.status === LISTING_TYPE_REJECTED) return null;
  // Only two steps have a way of their own. The upgrade steps find none here and fall back to
  // openPackages.
  const ways: Partial<Record<ListingNextStep, () => void>> = {
    assignPackage: onAssignPackage,
    addDetails: onAddDetails,
  };
  // The summary gets no way to the packages while one is live.
  return (
    <View style={hasLine && styles.line}>
      {hasLeads ? (
        <ListingLeadsSummary
          handleNavigateToPackageScreen={hasLivePackage(listing) ? undefined : openPackages}
          isRent={listing.serviceKey !== SERVICE_BUY}
          matchingBuyerLeadsCount={leads.matchingBuyerLeadsCount}
          myLeadsCount={leads.myLeadsCount}
          navigateToLeadsPage={() => openLeads()}
          navigateToMatchingLeadsPage={() => openLeads('matching_buyers')}
        />
      ) : (
        <OfferButton key={step} offer={step} onPress={ways[step] ?? openPackages} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { paddingTop: 8, borderTopWidth: 1, borderColor: ROLES.light.line },
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: ROLES.light.inset,
  },
  title: { flexShrink: 1, textAlign: 'center', fontFamily: FONTS.appFontMedium },
});
