/*
 * Leads a seller through verification in up to three views: the options, a form that explains the
 * visit, and the confirmation. Which one is shown depends on a flag in the store and on local
 * state. The requests themselves come from the caller as callbacks, while this component marks the
 * flow as started and tidies up when it goes.
 */
import { useEffect, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getDCVerificationData } from './dcVerification';
import { DCRequestForm } from './DCRequestForm';
import { DCRequestSuccess, type SheetHandle } from './DCRequestSuccess';
import { useDCAvailability } from './useDCAvailability';
import { VerificationOptions } from './VerificationOptions';
import { getDCAvailability, updateDCFlowCompleted, updateDCFlowInitiated } from './verificationActions';

interface ListingVerificationFlowProps {
  verifyNow: () => void;
  requestDCVerification: () => void;
  /** Of the bottom sheet in which it stands, if it is one. */
  modalRef?: RefObject<SheetHandle | null>;
}

/** Lets a seller choose how a listing is verified, and asks for a visit. */
export const ListingVerificationFlow = ({
  verifyNow,
  requestDCVerification,
  modalRef,
}: ListingVerificationFlowProps) => {
  const dispatch = useSellerDispatch();
  const { isUnlimited } = useDCAvailability();
  // Comes from the store, not from the press, and wins over showsForm. The confirmation therefore
  // replaces the form without showsForm being reset.
  const isRequested = useSellerSelector((state) => getDCVerificationData(state).newDCFlowCompleted);
  const [showsForm, setShowsForm] = useState(false);
  // Runs on mount and cleans up on unmount, as long as dispatch stays the same. Clearing the
  // completed flag there keeps the next opening from starting at the confirmation.
  useEffect(() => {
    dispatch(updateDCFlowInitiated(true));
    return () => {
      // A visit that was asked for leaves one less.
      dispatch(getDCAvailability());
      dispatch(updateDCFlowInitiated(false));
      dispatch(updateDCFlowCompleted(false));
    };
  }, [dispatch]);
  // With unlimited visits there is no count to warn about, so the request goes out at once;
  // otherwise the form comes first.
  const askForVisit = (): void => (isUnlimited ? requestDCVerification() : setShowsForm(true));
  return (
    <View style={styles.flow}>
      {isRequested ? (
        <DCRequestSuccess modalRef={modalRef} />
      ) : showsForm ? (
        <DCRequestForm onSubmit={requestDCVerification} />
      ) : (
        <VerificationOptions onRequestDCVerification={askForVisit} onSelfVerify={verifyNow} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ flow: { padding: 16 } });
