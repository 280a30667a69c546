/*
 * Shows safety tips in a sheet that opens by itself when the store says they are unseen, or when a
 * parent opens it through the ref. Whether it is due is worked out from the store and the props,
 * but the first render's answer is copied into local state, which then drives the sheet. That lets
 * the store's flag change without closing what is on screen.
 */
import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { DISCLAIMER } from '@tavreno/common/shared/strings/chatStrings';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { updateDisclaimerPopup } from '../chatActions';

/**
 * What a parent gets through the ref: a way to open or close the sheet, and the first render's
 * decision.
 */
export interface ChatDisclaimerHandle {
  setShowDisclaimer: (shows: boolean) => void;
  /** Whether it has shown by itself. */
  showDisclaimer: boolean;
}

interface ChatDisclaimerSheetProps {
  ref?: Ref<ChatDisclaimerHandle>;
  hideDisclaimer?: () => void;
  fromChatWindow?: boolean;
  /** Nobody has asked for this chat yet. */
  fromAutoMessage?: boolean;
}

/** How to stay safe: a person sees it in their first chat. */
export const ChatDisclaimerSheet = ({
  ref,
  hideDisclaimer,
  fromChatWindow = false,
  fromAutoMessage = false,
}: ChatDisclaimerSheetProps) => {
  const dispatch = useSellerDispatch();
  const isUnseen = useSellerSelector(({ chat }) => chat.showChatDisclaimerPopup);
  const isDue = isUnseen && fromChatWindow && !fromAutoMessage;
  // It has no setter: the value stays as it was at mount, even when isDue changes later.
  const [showDisclaimer] = useState(isDue);
  const [isShown, setShown] = useState(isDue);
  const sheet = useSheet({
    isOpen: isShown,
    // The local state follows the sheet here, so that a later setShowDisclaimer(true) is a real
    // change and opens it again.
    onClosed: () => {
      setShown(false);
      hideDisclaimer?.();
    },
  });
  useImperativeHandle(ref, () => ({ setShowDisclaimer: setShown, showDisclaimer }), [showDisclaimer]);
  useEffect(() => {
    // This goes to the store from an effect, since a render must not dispatch.
    if (isDue) dispatch(updateDisclaimerPopup());
  }, [dispatch, isDue]);
  return (
    <Sheet
      dim={0.7}
      handleStyle={styles.handle}
      header={
        <RoleText kind="heading" style={styles.title}>
          {DISCLAIMER.DISCLAIMER_TEXT}
        </RoleText>
      }
      sheet={sheet}
    >
      <View style={styles.tips} testID="chatDisclaimer">
        {DISCLAIMER.DISCLAIMER_TIPS.map(({ id, title }) => (
          <BaseText key={id} look={styles.tip}>
            {`${id}. ${title}`}
          </BaseText>
        ))}
      </View>
    </Sheet>
  );
};

const styles = StyleSheet.create({
  handle: { width: scale(40) },
  title: { paddingHorizontal: 16, textAlign: 'center' },
  tips: { rowGap: 10, paddingTop: 16, paddingHorizontal: 20, paddingBottom: scale(30) },
  tip: { fontFamily: FONTS.appFont, fontSize: 13, lineHeight: 18, color: ROLES.light.text },
});
