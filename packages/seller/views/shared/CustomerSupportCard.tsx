/*
 * Shows a seller's own name and number above a button that calls support, and optionally a link to
 * an assistant on WhatsApp. The person and the support number come in as props, while the
 * assistant's number and its switch are read from the store. A press on the call button first
 * sends an analytics event and then opens the call link. Both ways out get the store's dispatch,
 * and neither is awaited.
 */
import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '@tavreno/common/shared/utilities/textCleaners';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { trackEvent } from './analytics';
import { callLink, openContact } from './openContact';
import { openWhatsapp } from './openWhatsapp';
import { AbTestingSelectors, getOwnerPostViaWaNumber } from './remoteSwitches';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';
import { Analytics } from './sellerEvents';
import { useSellerDispatch } from './state/useSellerDispatch';
import { useSellerSelector } from './state/useSellerSelector';

/**
 * These are read once, when the module loads, so they have to be plain texts that don't depend on
 * the seller or on the state.
 */
const { CALL_FROM_THIS_NUMBER, CALL_SUPPORT, CALL_SUPPORT_TIME, CHAT_WITH_AI_WA, YOUR_NAME, YOUR_NUMBER } =
  SELLER_CONSTANTS;

interface CustomerSupportCardProps {
  /** The seller's own, by which our support knows them. */
  name: string;
  /**
   * Formatted for display only. Its row stays even when this is empty, whereas an empty name takes
   * its row away.
   */
  phoneNumber: string;
  /**
   * Dialled by the button and also shown below it exactly as it comes in, so it has to be readable
   * without formatting.
   */
  contactCustomerSupportNumber: string;
  /** Where they ask for help. */
  source: string;
  /**
   * Goes into the click event as service_type and changes nothing on screen. Left out or empty,
   * the event has no such key at all.
   */
  service?: string;
  title?: string;
  /** Beside our people, an assistant answers on WhatsApp. */
  showMlBot?: boolean;
}

const Fact = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.fact}>
    <RoleText kind="note" tone="quiet">
      {label}
    </RoleText>
    <RoleText>{text}</RoleText>
  </View>
);

/** Leads a seller to our support, and says as whom they are known there. */
export const CustomerSupportCard = ({
  name,
  phoneNumber,
  contactCustomerSupportNumber,
  source,
  service,
  title,
  showMlBot = false,
}: CustomerSupportCardProps) => {
  const dispatch = useSellerDispatch();
  // Read even if the assistant isn't shown, because hooks have to run in the same order on every
  // render and can't wait for `showMlBot`.
  const assistantPhone = useSellerSelector(getOwnerPostViaWaNumber);
  // The link needs two consents: the screen asks for it with `showMlBot`, and the remote config
  // has it enabled. A missing `enabled` counts as off.
  const hasAssistant = Boolean(useSellerSelector(AbTestingSelectors.getOwnerMlBotConfig).enabled);
  // The event goes out before the link is opened, so it is sent whatever becomes of the call.
  // `source` is the first argument of the event, which tells the screens with this card apart.
  const call = (): void => {
    trackEvent(source, Analytics.EVENT_ACTION.CLICKED, {
      ...Analytics.EVENT_LABEL.callIconLabel,
      ...(service && { service_type: service }),
    });
    // The promise is dropped on purpose with `void`: the press handler returns nothing, and the
    // card doesn't wait for an outcome.
    void openContact(callLink(contactCustomerSupportNumber), dispatch);
  };
  return (
    <Card style={styles.card} testID="customerSupport" title={title}>
      {name !== '' && <Fact label={YOUR_NAME} text={name} />}
      <Fact label={YOUR_NUMBER} text={formatPhoneNumber(phoneNumber)} />
      <RoleText kind="note" tone="quiet">
        {`${CALL_FROM_THIS_NUMBER} ${CALL_SUPPORT_TIME}`}
      </RoleText>
      <PrimaryButton onPress={call} testID="callSupport" title={CALL_SUPPORT} />
      <RoleText kind="note" style={styles.number} tone="quiet">
        {contactCustomerSupportNumber}
      </RoleText>
      {showMlBot && hasAssistant && (
        <PressArea
          onPress={() => void openWhatsapp(assistantPhone, dispatch)}
          style={styles.assistant}
          testID="whatsappAssistant"
        >
          <RoleText tone="accent">{CHAT_WITH_AI_WA}</RoleText>
        </PressArea>
      )}
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', rowGap: 12 },
  fact: { rowGap: 2 },
  number: { textAlign: 'center' },
  assistant: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
