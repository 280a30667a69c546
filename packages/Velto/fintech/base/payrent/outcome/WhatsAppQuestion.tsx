/*
 * Asks for consent to WhatsApp and disappears once there is an answer. The stored value decides
 * whether the question shows at all, while a local state carries an attempt from open through
 * sending to answered. A failed attempt goes back to open, so that the payer can try again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { createPromiseDispatch, type Waiting } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { toggleWhatsAppConsent } from '../support/supportActions';
import { outcomeStrings } from './outcomeStrings';

/**
 * The component passes optWhatsapp alone; the Waiting part is left to createPromiseDispatch.
 */
const sendConsent = (answer: { optWhatsapp: boolean } & Waiting) => toggleWhatsAppConsent(answer);

/** Asks, once, who has never been asked. */
export const WhatsAppQuestion = () => {
  const dispatch = useDispatch();
  const { inset, accent } = useRoles();
  // Null alone counts as never asked: a stored false is an answer too and hides the question.
  const wasAsked = useSuiteSelector(({ rentPay }) => rentPay.optWhatsapp !== null);
  const [state, setState] = useState<'open' | 'sending' | 'answered'>('open');
  // Stands after the hooks, which have to run in the same order at each render.
  if (wasAsked || state === 'answered') return null;

  // Makes a handler for each button. Sending is set first and disables both buttons until the
  // promise settles, so one answer is under way at a time.
  const answer = (optWhatsapp: boolean) => (): void => {
    setState('sending');
    createPromiseDispatch(sendConsent, dispatch, { optWhatsapp }).then(
      () => setState('answered'),
      () => setState('open'),
    );
  };
  const isSending = state === 'sending';
  return (
    <View
      style={[styles.card, { backgroundColor: inset }, isSending && styles.sending]}
      testID="whatsAppQuestion"
    >
      <RoleText kind="heading">{outcomeStrings.whatsAppQuestion}</RoleText>
      <RoleText tone="quiet">{outcomeStrings.whatsAppReason}</RoleText>
      <View style={styles.answers}>
        <PressArea disabled={isSending} onPress={answer(false)} style={styles.answer}>
          <RoleText kind="button">{outcomeStrings.no}</RoleText>
        </PressArea>
        <PressArea
          disabled={isSending}
          onPress={answer(true)}
          style={[styles.answer, styles.outlined, { borderColor: accent }]}
        >
          <RoleText kind="button">{outcomeStrings.yes}</RoleText>
        </PressArea>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 4, padding: 20, borderRadius: 16 },
  sending: { opacity: 0.5 },
  answers: { flexDirection: 'row', gap: 12, marginTop: 12 },
  answer: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  outlined: { borderWidth: 1 },
});
