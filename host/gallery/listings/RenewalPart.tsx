/*
 * Opens the sheets that belong to a seller's calls and renewals, one button each, and shows the
 * callback row in three states. It logs a broker in on mount, so that the sheets find a user in
 * the seller store. The buttons put a ready element into the shared bottom sheet, and the sheets
 * get a handler that hides it again; the pinning limit is different, as its hook opens its own.
 */
import { useEffect, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { CallbackCtaRow } from '@tavreno/seller/views/packages/renewal/CallbackCtaRow';
import { LeadAssuranceSheet } from '@tavreno/seller/views/packages/renewal/LeadAssuranceSheet';
import {
  BrokerCallbackRequestedSheet,
  BrokerRenewalRequestSheet,
  RenewalRequestRaisedSheet,
} from '@tavreno/seller/views/packages/renewal/requestSheets';
import { usePinningLimitSheets } from '@tavreno/seller/views/packages/renewal/usePinningLimitSheets';
import { useBottomSheet } from '@tavreno/seller/views/shared/sheets/BottomSheetManager';
import { Example, Examples } from '../Examples';
import { logIn, SellerStage } from './SellerStage';

const Calls = () => {
  const { showBottomSheet, hideBottomSheet } = useBottomSheet();
  const { openLimitModal } = usePinningLimitSheets();
  // Empty dependencies, so the login runs when the part mounts and not on later renders. Nothing
  // waits for it: the buttons are there before it has finished.
  useEffect(() => void logIn('farah-siddiqui'), []);
  // The wrapper keeps arguments away from hideBottomSheet, such as the event that a press passes
  // on.
  const close = (): void => hideBottomSheet();
  // Built within the component because the elements need close. The key is label and React key in
  // one, so a sheet shown twice needs two names. The working hours come as 1 in the open case and
  // 2 in the closed one; both are truthy, so a plain truth test can't tell them apart.
  const sheets: Readonly<Record<string, ReactNode>> = {
    BrokerRenewalRequestSheet: <BrokerRenewalRequestSheet onCloseModal={close} />,
    'BrokerCallbackRequestedSheet, open': (
      <BrokerCallbackRequestedSheet isInWorkingHours={1} onClose={close} />
    ),
    'BrokerCallbackRequestedSheet, closed': (
      <BrokerCallbackRequestedSheet isInWorkingHours={2} onClose={close} />
    ),
    RenewalRequestRaisedSheet: <RenewalRequestRaisedSheet onClose={close} />,
    LeadAssuranceSheet: <LeadAssuranceSheet label="gallery" onContinueClick={close} />,
  };
  // The rows below use close as their press, which merely hides a sheet, so pressing them requests
  // no call.
  return (
    <Examples>
      <Example style={styles.list} title="Sheets">
        {Object.entries(sheets).map(([name, children]) => (
          <ActionButton
            key={name}
            buttonType="OUTLINE"
            onPress={() => showBottomSheet({ children })}
            title={name}
          />
        ))}
        <ActionButton buttonType="OUTLINE" onPress={openLimitModal} title="usePinningLimitSheets" />
      </Example>
      <Example style={styles.list} title="CallbackCtaRow">
        <CallbackCtaRow isCallbackRequested={false} onPress={close} />
        <CallbackCtaRow isCentered color="#5e23dc" isCallbackRequested={false} onPress={close} />
        <CallbackCtaRow isCallbackRequested onPress={close} />
      </Example>
    </Examples>
  );
};

/** Calls that sellers ask for, and what they hear of them. */
export const RenewalPart = () => <SellerStage getPart={() => Calls} />;

const styles = StyleSheet.create({ list: { marginHorizontal: 16, rowGap: 12 } });
