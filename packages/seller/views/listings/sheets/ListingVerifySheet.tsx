/*
 * Puts the verification flow of a listing into a bottom sheet and connects its two ways to the
 * actions. Asking for a visit leaves the sheet to the flow, which holds its ref, while verifying
 * at once closes the sheet first and navigates from the callback of closeModal.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { DraggableBottomSheetHandle } from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import type { SellerState } from '../../shared/state/SellerState';
import { initiateDCVerify, navigateToVerify } from '../actions/verifyListing';
import { ListingVerificationFlow } from '../verification/ListingVerificationFlow';
import { ListingSheet } from './ListingSheet';
import type { ListingSheetParams } from './sheetsRoutes';

/** By the seller themselves, or by somebody who comes. */
export const ListingVerifySheet = ({ route: { params } }: { route: { params: ListingSheetParams } }) => {
  const { getState, dispatch } = useStore<SellerState>();
  // The actions take a store-like pair. The cast is for the types alone, and the dispatch stays
  // the same function.
  const store = { getState, dispatch: dispatch as Dispatch<SellerState> };
  const sheet = useRef<DraggableBottomSheetHandle>(null);
  return (
    <ListingSheet ref={sheet} testID="listingVerifySheet">
      <View style={styles.flow}>
        <ListingVerificationFlow
          modalRef={sheet}
          requestDCVerification={() => initiateDCVerify(params, store)}
          verifyNow={() => sheet.current?.closeModal(() => navigateToVerify(params, store))}
        />
      </View>
    </ListingSheet>
  );
};

// It keeps its own distance from the edges.
const styles = StyleSheet.create({ flow: { marginHorizontal: -16, marginBottom: -20 } });
