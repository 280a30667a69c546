/*
 * Puts the credit card into a sheet for one listing, with the wide button at its end and the
 * listing's title and address above it. An empty title or address is filtered out before the join,
 * so no stray comma remains. The promotion itself is left to PromoteListingUsingCredit.
 */
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { getListingCardAddress, getTitle } from '../card/listingNames';
import { ListingSheet } from '../sheets/ListingSheet';
import type { ListingSheetParams } from '../sheets/sheetsRoutes';
import { PromoteListingUsingCredit } from './PromoteListingUsingCredit';

/** For a seller who lifts listings with credits alone. */
export const ListingContentSheet = ({
  route: {
    params: { listing, isCommercial },
  },
}: {
  route: { params: ListingSheetParams };
}) => (
  <ListingSheet testID="listingContentSheet">
    <PromoteListingUsingCredit
      autoBoostText={
        <RoleText tone="quiet">
          {[getTitle(listing, { isCommercial }), getListingCardAddress(listing)].filter(Boolean).join(', ')}
        </RoleText>
      }
      flatId={listing.id}
      isCommercial={isCommercial}
      showCtaAtBottom
    />
  </ListingSheet>
);
