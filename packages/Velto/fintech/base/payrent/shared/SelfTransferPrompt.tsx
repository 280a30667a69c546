/*
 * Explains that the payer cannot pay their own account and offers two ways on: a new payment or a
 * change to this one. What either does is up to the owner, who passes the callbacks. Opening the
 * prompt and each choice are tracked under the same category.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { trackEvent } from '../../shared/analytics';
import { EA, EC, EL } from './payRentEvents';
import { usePocSafeAreaInsets } from './usePocSafeAreaInsets';
import { WarningMark } from './WarningMark';

interface SelfTransferPromptProps {
  /**
   * Both callbacks may be left out: EMPTY_STATE.METHOD then stands in, and the press is still
   * tracked.
   */
  initiateNewPayment?: () => void;
  editCurrentPayment?: () => void;
}

const TEXTS = otherServicesStrings.selfTransferModalInfo;

/** For a sheet: the payee is the payer's own account. What now? */
export const SelfTransferPrompt = ({
  initiateNewPayment = EMPTY_STATE.METHOD,
  editCurrentPayment = EMPTY_STATE.METHOD,
}: SelfTransferPromptProps) => {
  const { accent } = useRoles();
  const { bottom } = usePocSafeAreaInsets();
  // The empty list of dependencies counts the prompt once for each mount, not for each render.
  useEffect(() => trackEvent(EC.SELF_TRANSFER_PROMPT, EA.SEEN), []);

  // Called while rendering, it only builds the handler; tracking waits for the press. The click is
  // recorded before goOn runs, so it counts even if goOn closes the sheet. A press on the first
  // button sends the type 'new_payment'.
  const choose = (type: string, goOn: () => void) => (): void => {
    trackEvent(EC.SELF_TRANSFER_PROMPT, EA.CLICKED, { type });
    goOn();
  };
  // The inset is added to the padding, not put in its place: an inset of 34 gives 58 beneath the
  // buttons.
  return (
    <View style={[styles.prompt, { paddingBottom: 24 + bottom }]} testID="selfTransferPrompt">
      <WarningMark size={56} />
      <RoleText kind="heading" style={styles.title} tone="danger">
        {TEXTS.INFO_TEXT1}
      </RoleText>
      <RoleText style={styles.text} tone="quiet">
        {TEXTS.INFO_TEXT2}
      </RoleText>
      <View style={styles.buttons}>
        <PressArea onPress={choose(EL.NEW_PAYMENT, initiateNewPayment)} style={styles.button}>
          <RoleText kind="button" tone="accent">
            {TEXTS.NEW_PAY_CTA_TEXT}
          </RoleText>
        </PressArea>
        <PressArea
          onPress={choose(EL.EDIT_DETAILS, editCurrentPayment)}
          style={[styles.button, styles.outlined, { borderColor: accent }]}
        >
          <RoleText kind="button">{TEXTS.EDIT_CTA_TEXT}</RoleText>
        </PressArea>
      </View>
    </View>
  );
};

/**
 * Holds what is the same in every look. The accent of the border comes from a hook, so it is set
 * while rendering.
 */
const styles = StyleSheet.create({
  prompt: { alignItems: 'center', paddingHorizontal: 24, paddingTop: 8 },
  title: { marginTop: 16, textAlign: 'center' },
  text: { maxWidth: 260, marginTop: 8, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: 40 },
  button: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  outlined: { borderWidth: 1 },
});
