/*
 * Offers the repost of a listing in a bottom sheet. The route's params become the target, and the
 * content closes the sheet through the ref without a callback.
 */
import { useRef } from 'react';
import type { DraggableBottomSheetHandle } from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { RepostListing } from '../repost/RepostListing';
import { ListingSheet } from './ListingSheet';
import type { ListingSheetParams } from './sheetsRoutes';

export const ListingRepostSheet = ({ route: { params } }: { route: { params: ListingSheetParams } }) => {
  const sheet = useRef<DraggableBottomSheetHandle>(null);
  return (
    <ListingSheet ref={sheet} testID="listingRepostSheet">
      <RepostListing close={() => sheet.current?.closeModal()} resolveReports target={params} />
    </ListingSheet>
  );
};
