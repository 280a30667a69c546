/*
 * Shows the reports about a listing in a bottom sheet. The content closes the sheet through the
 * ref, and the callback it passes to close is handed on to closeModal.
 */
import { useRef } from 'react';
import type { DraggableBottomSheetHandle } from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { ListingReports } from '../reports/ListingReports';
import { ListingSheet } from './ListingSheet';
import type { ListingSheetParams } from './sheetsRoutes';

export const ListingReportSheet = ({ route: { params } }: { route: { params: ListingSheetParams } }) => {
  const sheet = useRef<DraggableBottomSheetHandle>(null);
  return (
    <ListingSheet ref={sheet} testID="listingReportSheet">
      <ListingReports close={(whenGone) => sheet.current?.closeModal(whenGone)} target={params} />
    </ListingSheet>
  );
};
