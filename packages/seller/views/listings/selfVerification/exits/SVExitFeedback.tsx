/*
 * Asks for a reason before the flow is left, with staying as the main button. The chosen reason
 * lives in the component and unlocks the exit button; staying and leaving each send an event with
 * the listing’s id. Meanwhile the panel watches the upload in the store and closes by itself once
 * the photos have been taken in.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ZigZag } from '../../../packages/brokerShop/ZigZag';
import { hideModalIfVisible } from '../../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { SV_ACTIONS } from '../../../shared/sellerEvents';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { PanelButtons } from '../PanelButtons';
import { RadioRow } from '../RadioRow';
import { SVProgressSelectors } from '../selfVerification';
import { sendSVEvents } from '../sendSVEvents';
import { SVPanel } from '../SVPanel';
import { leaveFlow } from './leaveFlow';

const { DONT_EXIT, EXIT, LM_HEADER, LM_SUB_HEADER } = SELLER_CONSTANTS;

/**
 * The titles serve as list keys and are sent as the reason, so they must differ from each other,
 * and new wording also changes what analytics receives.
 */
export const optionsData = [
  { title: 'I’m not at the property' },
  { title: 'It takes too long' },
  { title: 'The camera doesn’t work well' },
  { title: 'I don’t understand what to do' },
  { title: 'I’ll do it later' },
] as const;

const TAKEN = 200;

type Reason = (typeof optionsData)[number];

/** Asks who leaves with photos that aren’t sent yet. It stands in the one bottom panel. */
export const SVExitFeedback = ({ id = '' }: { id?: string }) => {
  // Holds the option object itself, which the rows compare by identity. It is undefined until
  // something is chosen.
  const [reason, setReason] = useState<Reason>();
  const areTaken = useSellerSelector((state) => SVProgressSelectors.getUpload(state).status === TAKEN);
  // Runs on mount too, so a panel opened after the upload has finished closes at once.
  useEffect(() => {
    // They were on their way: nothing can be lost any more.
    if (areTaken) hideModalIfVisible();
  }, [areTaken]);
  const stay = (): void => {
    sendSVEvents(SV_ACTIONS.DONT_EXIT_INTENT_POPUP, { listing_id: id });
    hideModalIfVisible();
  };
  const exit = (): void => {
    // Repeats the button’s disabled state, and lets the compiler accept reason.title below.
    if (!reason) return;
    leaveFlow();
    sendSVEvents(SV_ACTIONS.EXIT_INTENT_POPUP, { listing_id: id, reason_to_exit: reason.title });
  };
  return (
    <SVPanel
      footer={
        <PanelButtons
          main={{ title: DONT_EXIT, onPress: stay, testID: 'svStay' }}
          other={{ title: EXIT, onPress: exit, disabled: !reason, testID: 'svExit' }}
        />
      }
      testID="svExitFeedback"
    >
      <RoleText kind="heading" style={styles.text}>
        {LM_HEADER}
      </RoleText>
      <RoleText style={styles.text} tone="quiet">
        {LM_SUB_HEADER}
      </RoleText>
      <View style={styles.line}>
        <ZigZag />
      </View>
      <View accessibilityRole="radiogroup">
        {optionsData.map((option) => (
          <RadioRow
            key={option.title}
            isChosen={option === reason}
            onPress={() => setReason(option)}
            title={option.title}
          />
        ))}
      </View>
    </SVPanel>
  );
};

const styles = StyleSheet.create({ text: { textAlign: 'center' }, line: { alignItems: 'center' } });
