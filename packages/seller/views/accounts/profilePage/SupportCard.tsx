/*
 * Draws the ways to reach support: a call, a mail and, for some owners, a WhatsApp chat with the
 * assistant. Each is a `Way`, a row that can be pressed as a whole. Numbers and switches come from
 * the store, so the support phone and the assistant can change without a change here. The seller’s
 * own name and phone are read just for the subject of the mail.
 */
import Mail from 'lucide-react-native/icons/mail';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { launchEmail, onCallClick } from '@tavreno/common/shared/utilities/contactLinks';
import { formatPhoneNumber } from '@tavreno/common/shared/utilities/textCleaners';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { openWhatsapp } from '../../shared/openWhatsapp';
import { AbTestingSelectors, getOwnerPostViaWaNumber } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';

interface WayProps {
  label: string;
  text: string;
  Icon: LucideIcon;
  onPress: () => void;
  testID: string;
}

const { EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = Analytics;
const {
  CALL_US_TEXT,
  CHAT_WITH_AI_WA,
  CONTACT_CUSTOMER_SUPPORT,
  CONTACT_CUSTOMER_SUPPORT_EMAIL,
  EMAIL_US_TEXT,
  NEED_INSTANT_SUPPORT,
} = SELLER_CONSTANTS;

/**
 * The label and the text are read out together, for the icon alone says nothing to a screen
 * reader.
 */
const Way = ({ label, text, Icon, onPress, testID }: WayProps) => (
  <PressArea accessibilityLabel={`${label}: ${text}`} onPress={onPress} style={styles.way} testID={testID}>
    <View style={styles.words}>
      <RoleText kind="note" tone="quiet">
        {label}
      </RoleText>
      <RoleText>{text}</RoleText>
    </View>
    <Icon color={ROLES.light.accent} size={22} strokeWidth={1.8} />
  </PressArea>
);

/** How to reach our support. */
export const SupportCard = () => {
  const dispatch = useSellerDispatch();
  // The same formatted number is shown in the row and passed on to the call.
  const supportPhone = formatPhoneNumber(
    useSellerSelector(AbTestingSelectors.getContactCustomerSupportNumber),
  );
  const name = useSellerSelector(UserSelectors.getUserName) ?? '';
  // Formatted because it is put right after '+91' in the subject of the mail.
  const phone = formatPhoneNumber(useSellerSelector(UserSelectors.getUserPhoneNos));
  const assistantPhone = useSellerSelector(getOwnerPostViaWaNumber);
  const isOwner = useSellerSelector(UserSelectors.getIsOwner);
  // Made a real boolean since it decides what JSX draws: a missing `enabled` counts as off.
  const hasAssistant = Boolean(useSellerSelector(AbTestingSelectors.getOwnerMlBotConfig).enabled);

  const launchSupportEmail = (): void => {
    // A name 'Seller' and a phone '9000000000' give 'Support Request from Seller - +919000000000'.
    // Without a name that place is left blank.
    void launchEmail(CONTACT_CUSTOMER_SUPPORT_EMAIL, `Support Request from ${name} - +91${phone}`);
    // `launchEmail` isn’t awaited, so the event counts the press on the row and not a mail that
    // was sent.
    trackEvent(EVENT_CATEGORY.PROFILE, EVENT_ACTION.MAILED_SUPPORT, EVENT_LABEL.mailSupportLabel);
  };
  // `onCallClick` returns a function, hence the second pair of brackets: without it a press would
  // do nothing. The assistant’s row needs both an owner and the switch turned on; everybody else
  // sees two rows.
  return (
    <Card style={styles.card} testID="supportCard" title={CONTACT_CUSTOMER_SUPPORT}>
      <Way
        Icon={Phone}
        label={CALL_US_TEXT}
        onPress={() => void onCallClick(supportPhone)()}
        testID="callSupport"
        text={supportPhone}
      />
      <Way
        Icon={Mail}
        label={EMAIL_US_TEXT}
        onPress={launchSupportEmail}
        testID="mailSupport"
        text={CONTACT_CUSTOMER_SUPPORT_EMAIL}
      />
      {isOwner && hasAssistant && (
        <Way
          Icon={MessageCircle}
          label={NEED_INSTANT_SUPPORT}
          onPress={() => void openWhatsapp(assistantPhone, dispatch)}
          testID="whatsappAssistant"
          text={CHAT_WITH_AI_WA}
        />
      )}
    </Card>
  );
};

/**
 * `minHeight` keeps a row easy to press and lets it grow with larger text. `flex: 1` on the words
 * pushes the icon to the far edge.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 6 },
  way: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 52 },
  words: { flex: 1, rowGap: 2 },
});
