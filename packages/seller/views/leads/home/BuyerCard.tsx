/*
 * Shows one interested buyer, either as a card for a lead that can be reached or as one that
 * offers to get the number. Whether the record has a `phone_number` decides between the two.
 */
import { StyleSheet, View } from 'react-native';
import { getGAEventData, sendOwnerLeadViewedEvent } from '../../shared/leadEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { LeadRecord } from '../LeadRecord';
import { buyContact } from '../owner/buyContact';
import { OwnerLeadCard } from '../owner/OwnerLeadCard';
import { OwnerLeadSelectors } from '../owner/ownerListingLeads';
import { PotentialLeadCard } from '../owner/PotentialLeadCard';
import type { OwnerListing } from '../owner/useOwnerListing';
import { openBuyers, openBuyersPackages } from './buyerWays';

interface BuyerCardProps {
  buyer: LeadRecord;
  selected: OwnerListing;
  /** Stands for others: nobody can buy the number. */
  isSample?: boolean;
}

/** Somebody who would like an owner’s home. Without their number, it leads to what brings it. */
export const BuyerCard = ({ buyer, selected, isSample = false }: BuyerCardProps) => {
  const dispatch = useSellerDispatch();
  // Only an exact 0 counts as having no credits.
  const isWithoutCredits = useSellerSelector(OwnerLeadSelectors.getCredits) === 0;
  const { asked } = selected;
  // The event goes out first, whichever way the press then leads. Missing credits come before
  // everything else and open the packages, even for a sample. With credits, a sample leads to the
  // buyers and a real buyer to the purchase of the contact.
  const seeNumber = (): void => {
    const told = getGAEventData({ ...buyer, selectedListingId: asked.id });
    sendOwnerLeadViewedEvent({}, told, 'see_number');
    if (isWithoutCredits) openBuyersPackages(asked);
    else dispatch(isSample ? openBuyers(asked) : buyContact(buyer, selected));
  };
  return buyer.phone_number ? (
    <View style={styles.reachable}>
      <OwnerLeadCard lead={buyer} listing={asked} />
    </View>
  ) : (
    <PotentialLeadCard isWithoutCredits={isWithoutCredits || isSample} item={buyer} onBuy={seeNumber} />
  );
};

const styles = StyleSheet.create({ reachable: { width: 264 } });
