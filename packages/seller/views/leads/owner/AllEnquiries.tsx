/*
 * Lists the enquiries for one chosen listing, with an offer and the number of enquiries above them
 * and an upgrade prompt below. The listing that is asked about leads to both the list and its key:
 * reading anew takes the listing itself, while loading more and trying again take the key. Whether
 * the listing is paid for, its package and its service decide which offer stands on top.
 */
import { StyleSheet, View } from 'react-native';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { NoLeadsView } from '../../listings/leadRow/NoLeadsView';
import { getPackageDetails } from '../../packages/listingPackage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { EmailLeadsButton } from '../all/export/EmailLeadsButton';
import { enquiriesKey, readPropertyLeads } from '../leadActions';
import { leadIdOf, listingEnquiriesActions } from '../ofListing/listingEnquiries';
import { BlurredLeadsUpgradeCta } from './BlurredLeadsUpgradeCta';
import { EnquiriesUpsellBanner } from './EnquiriesUpsellBanner';
import { OwnerEnquiriesUpgradeHook } from './OwnerEnquiriesUpgradeHook';
import { OwnerLeadCard } from './OwnerLeadCard';
import { useOwnerLeads, type OwnerListing } from './useOwnerListing';

const { BLOCKED_LEAD_CARD, LEADS_PAGE, SERVICE_PG } = SELLER_CONSTANTS;

/** A listing without a package could have one, and one with a small package a larger. */
const Offer = ({ selected }: { selected: OwnerListing }) => {
  const { asked, listing, isListingPaid, isComm } = selected;
  // This has to come first: the line below looks up a paid package, which such a listing doesn't
  // have.
  if (!isListingPaid) return <OwnerEnquiriesUpgradeHook isCommercial={isComm} service={asked.type} />;
  // With the assisted package there is nothing left for the banner to offer, since that is the one
  // it sells.
  const isAssisted = getPackageDetails(listing, true, isComm).imagebgName === 'assist';
  // Nobody answers for PGs.
  return !isAssisted && asked.type !== SERVICE_PG && <EnquiriesUpsellBanner listing={listing} />;
};

/** Who has asked about an owner’s listing. */
export const AllEnquiries = ({ selected }: { selected: OwnerListing }) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { asked, isListingPaid, isComm } = selected;
  const list = useOwnerLeads(asked);
  // Must be made from the same asked as the list above, or more and tryAgain would act on the
  // pages of another listing.
  const key = enquiriesKey(asked);
  // May be undefined as well as 0. The comparison below yields a boolean in both cases, so neither
  // the line nor the email button appears, and no bare 0 is left between the views, which React
  // Native can't draw outside a text.
  const { total } = list;
  // Goes to the cards for their blocked leads. The prompt in the footer opens the same screen by
  // itself, with a source of its own.
  const openPackages = (): void =>
    navigation.navigate('OWNER_PACKAGE_INFO_SCREEN', {
      originalSource: BLOCKED_LEAD_CARD,
      from: LEADS_PAGE,
      service: asked.type,
      isCommercial: isComm,
    });
  // The footer needs an unpaid listing and at least one blocked lead among the items that are
  // loaded, so it can also turn up later, when a further page brings the first blocked one.
  return (
    <PagedListView
      contentContainerStyle={styles.list}
      empty={<NoLeadsView />}
      failureText="The enquiries didn’t load"
      footer={
        !isListingPaid &&
        list.items.some((lead) => lead.is_blocked) && (
          <BlurredLeadsUpgradeCta isCommercial={isComm} service={asked.type} />
        )
      }
      header={
        <View style={styles.head}>
          <Offer selected={selected} />
          {total !== undefined && total > 0 && (
            <View style={styles.count}>
              <RoleText kind="note" testID="leadCount" tone="quiet">
                {total === 1 ? '1 enquiry' : `${total} enquiries`}
              </RoleText>
              <EmailLeadsButton />
            </View>
          )}
        </View>
      }
      idOf={leadIdOf}
      list={list}
      onMore={() => dispatch(listingEnquiriesActions.more(key))}
      onRefresh={() => dispatch(readPropertyLeads(asked))}
      onTryAgain={() => dispatch(listingEnquiriesActions.tryAgain(key))}
      renderItem={(lead) => <OwnerLeadCard lead={lead} listing={asked} onBlockedLeadClick={openPackages} />}
      testID="ownerEnquiries"
    />
  );
};

const styles = StyleSheet.create({
  list: { rowGap: 12, padding: 16 },
  head: { rowGap: 12 },
  count: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
