/*
 * Shows who a lead is and offers ways to reach them. useLeadContact turns the lead into call,
 * WhatsApp and mail handlers, and extraData decides which buttons stand in the row. Chat alone
 * replaces the other ways when showOnlyTavrenoChat is set; otherwise chat stands between call and
 * WhatsApp if showTavrenoChat allows it. Nothing is stored here: what shows follows from the two
 * props on each render.
 */
import type { LucideIcon } from 'lucide-react-native';
import Mail from 'lucide-react-native/icons/mail';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { LeadAvatar } from '../../listings/leadRow/LeadAvatar';
import { LeadChatButton } from '../../listings/leadRow/LeadChatButton';
import type { LeadExtraData } from '../../listings/leadRow/leadFacts';
import { useLeadContact } from '../../listings/leadRow/useLeadContact';
import { getTitle } from '../../shared/leadTexts';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getTimePeriod } from '../../shared/sellerDates';
import type { LeadRecord } from '../LeadRecord';

const { CALL_NOW_TEXT, CHAT_NOW_TEXT, TEXT_EMAIL } = SELLER_CONSTANTS;

/**
 * The styles constant stands at the bottom of the module, which works because it is read at render
 * time, after the module has run.
 */
const Face = ({ Icon }: { Icon: LucideIcon }) => (
  <View style={styles.icon}>
    <Icon color={ROLES.light.accent} size={20} />
  </View>
);
/**
 * Declared at module level so that its identity stays the same between renders; a component
 * created inside LeadIntro would be remounted each time.
 */
const ChatIcon = () => <Face Icon={MessageSquareText} />;

interface WayProps {
  Icon: LucideIcon;
  /**
   * The button shows an icon without words, so this is what a screen reader has to say.
   */
  label: string;
  onPress: () => void;
  /** There is no number. */
  isMissing?: boolean;
  testID: string;
}

/**
 * A missing number dims the button to 0.4 and announces it as disabled, but onPress is handed on
 * either way.
 */
const Way = ({ Icon, label, onPress, isMissing = false, testID }: WayProps) => (
  <PressArea
    accessibilityLabel={label}
    accessibilityState={{ disabled: isMissing }}
    onPress={onPress}
    style={isMissing && styles.missing}
    testID={testID}
  >
    <Face Icon={Icon} />
  </PressArea>
);

interface LeadIntroProps {
  lead: LeadRecord;
  extraData: LeadExtraData;
}

/** Who has asked, and how to answer. */
export const LeadIntro = ({ lead, extraData }: LeadIntroProps) => {
  // Without a default the two chat flags may be undefined, which counts as false: the row then has
  // call and WhatsApp, and mail if there is an address.
  const { isCommercial = false, showTavrenoChat, showOnlyTavrenoChat } = extraData;
  const { call, whatsapp, mail } = useLeadContact(lead, { isCommercial, sourceScreen: SCREENS.LEAD_DETAIL });
  // Both parts must hold: a lead marked user_deleted keeps undimmed buttons even when phone_number
  // is empty.
  const hasNoNumber = !lead.phone_number && !lead.user_deleted;
  // An empty context falls through to the date because of ||. With neither, the result is '' and
  // the second line is left out.
  const subtitle = lead.context || (lead.created_at ? `Asked ${getTimePeriod(lead.created_at)}` : '');
  // Without an argument LeadChatButton gets no ChildComponent, as in the chat-only row; among the
  // round buttons it is given ChatIcon to match them.
  const renderChat = (ChildComponent?: typeof ChatIcon) => (
    <View testID="Dedicated-page-chat-cta-owner">
      <LeadChatButton ChildComponent={ChildComponent} lead={lead} />
    </View>
  );
  // The conditions inside yield booleans on purpose: an empty string left over from && would be
  // bare text in a View, which React Native rejects.
  return (
    <Card>
      <View style={styles.person}>
        <LeadAvatar leadId={lead.id} />
        <View style={styles.words}>
          <RoleText kind="heading" numberOfLines={2}>
            {getTitle(lead.name, lead.id)}
          </RoleText>
          {subtitle !== '' && (
            <RoleText numberOfLines={4} tone="quiet">
              {subtitle}
            </RoleText>
          )}
        </View>
      </View>
      <View style={styles.ways}>
        <RoleText style={styles.label}>Share Properties</RoleText>
        {showOnlyTavrenoChat ? (
          renderChat()
        ) : (
          <>
            <Way
              Icon={Phone}
              isMissing={hasNoNumber}
              label={CALL_NOW_TEXT}
              onPress={call}
              testID="detailCall"
            />
            {showTavrenoChat && renderChat(ChatIcon)}
            <Way
              Icon={MessageCircle}
              isMissing={hasNoNumber}
              label={CHAT_NOW_TEXT}
              onPress={whatsapp}
              testID="detailWhatsApp"
            />
            {Boolean(lead.email) && <Way Icon={Mail} label={TEXT_EMAIL} onPress={mail} testID="detailMail" />}
          </>
        )}
      </View>
    </Card>
  );
};

/**
 * The flex of label takes the free width and so pushes the buttons to the end of the row. A radius
 * of 22 is half of 44, which makes the icon's ground a circle.
 */
const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  words: { flex: 1, rowGap: 2 },
  ways: { flexDirection: 'row', alignItems: 'center', columnGap: 8, marginTop: 16 },
  label: { flex: 1 },
  missing: { opacity: 0.4 },
  icon: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: ROLES.light.tint,
  },
});
