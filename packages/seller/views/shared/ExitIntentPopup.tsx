/*
 * Offers two ways to get help with an unfinished listing, a call and a WhatsApp chat, and reports
 * how they are used. Showing it sends one event, and each press sends another before anything is
 * opened. All of them go through one helper, which puts the caller's label on them. The number to
 * call comes from the store, the one to write to from the build's configuration.
 */
import { useEffect, useEffectEvent } from 'react';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import type { Label } from '@tavreno/common/frame/analytics/createTracker';
import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { onCallClick } from '@tavreno/common/shared/utilities/contactLinks';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { trackEvent } from './analytics';
import { ContactButton } from './ContactButton';
import { openWhatsapp } from './openWhatsapp';
import { getMissedCallPhoneNoValue } from './remoteSwitches';
import { SELLER_CONSTANTS } from './SELLER_CONSTANTS';
import { EA, EC } from './sellerEvents';
import { useSellerDispatch } from './state/useSellerDispatch';
import { useSellerSelector } from './state/useSellerSelector';

/**
 * The words on the two buttons are also sent as `cta` in the click events, so a new wording
 * changes what analytics receives.
 */
const { STUCK_IN_FORM, UPLOAD_PROPERTY, CALL_NOW_TEXT, POST_VIA_WHATSAPP_CC, POST_VIA_WA_WELCOME } =
  SELLER_CONSTANTS;

/** For who leaves before their property is posted: somebody can do it for them. It stands in the one bottom panel. */
export const ExitIntentPopup = ({ label }: { label: Label }) => {
  const dispatch = useSellerDispatch();
  const phone = useSellerSelector(getMissedCallPhoneNoValue);
  // Without a `cta` the label goes out as it is. With one, a copy is sent that has the `cta`
  // added, so the caller's object isn't changed, and a `cta` of its own would be replaced.
  const send = (action: string, cta?: string): void =>
    trackEvent(EC.OWNER_LISTING_EXIT_POPUP, action, cta ? { ...label, cta } : label);
  // An effect event sees the current label without being a dependency. That lets the effect below
  // keep its empty list and report once per mount, not again whenever a new label object comes in.
  const tellThatSeen = useEffectEvent(() => send(EA.SEEN));
  useEffect(() => tellThatSeen(), []);

  const call = (): void => {
    send(EA.CLICK, CALL_NOW_TEXT);
    // The number may be missing, and then no link is opened. `onCallClick` returns a handler for
    // the number, which the second pair of brackets runs.
    if (phone) void onCallClick(phone)();
  };
  const write = (): void => {
    send(EA.CLICK, POST_VIA_WHATSAPP_CC);
    void openWhatsapp(buildConfig.OWNER_WHATSAPP_PHONE, dispatch, POST_VIA_WA_WELCOME);
  };
  return (
    <View style={styles.content}>
      <RoleText kind="title">{STUCK_IN_FORM}</RoleText>
      <RoleText tone="quiet">{UPLOAD_PROPERTY}</RoleText>
      <View style={styles.buttons}>
        <ContactButton isOutlined Icon={Phone} onPress={call} title={CALL_NOW_TEXT} />
        <ContactButton Icon={MessageCircle} onPress={write} title={POST_VIA_WHATSAPP_CC} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 8, paddingTop: 48, paddingHorizontal: 20, paddingBottom: 32 },
  buttons: { rowGap: 12, marginTop: 16 },
});
