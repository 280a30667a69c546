/*
 * Draws a small card for one of two cases, or nothing. The seller's side gets the sold notice with
 * a button that calls onMarkAvailable; the other side gets the automatic answer with a line that
 * says so. It holds no state, so the card comes and goes with the caller's props.
 */
import { StyleSheet, View } from 'react-native';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { THREAD_TEXTS } from './THREAD_TEXTS';

interface ChatThreadNoticeProps {
  isPropertySold: boolean;
  isSellerFlow: boolean;
  onMarkAvailable: () => void;
  /** What the seller has answered without being there. */
  autoReplyMessage?: string;
}

/** Beneath the newest message: how the home stands, or what has answered by itself. */
export const ChatThreadNotice = ({
  isPropertySold,
  isSellerFlow,
  onMarkAvailable,
  autoReplyMessage = '',
}: ChatThreadNoticeProps) => {
  // Returns in both cases, so a seller doesn't see autoReplyMessage even when one is passed.
  if (isSellerFlow)
    return isPropertySold ? (
      <View style={[styles.notice, styles.row]}>
        <RoleText style={styles.text}>{THREAD_TEXTS.PROPERTY_SOLD_MSG_TO_SELLER}</RoleText>
        <PressArea onPress={onMarkAvailable} style={styles.button} testID="markAvailable">
          <RoleText style={styles.label} tone="accent">
            {BUTTONS_TXT.MARK_AVAILABLE}
          </RoleText>
        </PressArea>
      </View>
    ) : null;
  // Reached only outside the seller's flow. isPropertySold plays no part here, and without an
  // answer to show no card is drawn.
  return autoReplyMessage ? (
    <View style={styles.notice}>
      <RoleText>{autoReplyMessage}</RoleText>
      <RoleText kind="note" tone="quiet">
        {THREAD_TEXTS.AUTOMATED}
      </RoleText>
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  notice: { marginVertical: 8, padding: 12, rowGap: 4, borderRadius: 10, backgroundColor: ROLES.light.card },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  text: { flex: 1 },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
  label: { textAlign: 'center' },
});
