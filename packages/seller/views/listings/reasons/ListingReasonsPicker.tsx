/*
 * Shows the reasons for a change of a listing's status and, on confirmation, sends the change with
 * the chosen reason. One `chosen` object from `useStatusReasons` links the parts: `StatusReasons`
 * receives it, the button is enabled by it, and `confirm` reads it. The panel is closed first and
 * the write dispatched afterwards, so the outcome is never shown in the panel itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { hideModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { mustBePaid } from '../../shared/mustBePaid';
import { writeStatus } from '../writes/writeStatus';
import type { StatusChange } from './StatusChange';
import { StatusReasons } from './StatusReasons';
import { completedEvent, wordsOf } from './statusWords';
import { useStatusReasons } from './useStatusReasons';

const { LISTING_TYPE_ACTIVE, LISTING_TYPE_DELETED, LISTING_CONFIRMATION_TEXT1 } = SELLER_CONSTANTS;
const { DELETE_LISTING_HEADER, SELECT_REASON_TITLE, YOUR_LISTING } = SELLER_CONSTANTS;

/**
 * Deletion has a fixed header. Other changes put their title into the sentence in small letters,
 * so "Repost" becomes "to repost".
 */
export const reasonsTitle = ({ statusToChange, title }: StatusChange): string =>
  statusToChange === LISTING_TYPE_DELETED
    ? DELETE_LISTING_HEADER
    : `${SELECT_REASON_TITLE} to ${title.toLowerCase()} ${YOUR_LISTING}`;

/** Asks an owner why, in the one bottom panel. The write tells how it ends. */
export const ListingReasonsPicker = ({ change }: { change: StatusChange }) => {
  const dispatch = useSellerDispatch();
  const chosen = useStatusReasons(change.statusToChange);
  const confirm = (): void => {
    const { reason, text, isComplete } = chosen;
    // The button is already disabled while the choice is incomplete. This check also assures the
    // code below that there is a reason whose `id` can be read.
    if (!reason || !isComplete) return;
    const { id, item, service, statusToChange: status, isCommercial, title, resolveReports } = change;
    // Built before the panel closes, so it holds the reason and text as they were at the tap. The
    // text is sent without spaces around it, and a title without words of its own gives the toast
    // an empty word.
    const write = writeStatus({
      id,
      item,
      service,
      status,
      isCommercial,
      resolveReports,
      reason_id: reason.id,
      reason: text.trim(),
      gaEventData: completedEvent(title, change.gaEventData, reason),
      toastText: LISTING_CONFIRMATION_TEXT1(wordsOf(title)?.done ?? ''),
    });
    // The write waits until the panel has gone. Dispatching it is this callback's job, so if
    // `whenGone` isn't called, the status doesn't change.
    hideModal({ whenGone: () => void dispatch(write) });
  };
  return (
    <View style={[styles.picker, { maxHeight: 0.85 * getHeight() }]} testID="listingReasonsPicker">
      <RoleText kind="heading" style={styles.title}>
        {reasonsTitle(change)}
      </RoleText>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.reasons}>
        <StatusReasons
          change={change}
          chosen={chosen}
          needsPackage={change.statusToChange === LISTING_TYPE_ACTIVE && mustBePaid(change.item)}
        />
      </ScrollView>
      <PrimaryButton
        disabled={!chosen.isComplete}
        onPress={confirm}
        testID="confirmStatusChange"
        title={change.title}
      />
    </View>
  );
};

/**
 * With `flexShrink`, a long list of reasons gives way and scrolls once the panel reaches 85% of
 * the height, which leaves room for the title and button. With no `flexGrow`, a short list doesn't
 * stretch the panel.
 */
const styles = StyleSheet.create({
  picker: { rowGap: 16, paddingTop: 28, paddingHorizontal: 16, paddingBottom: 16 },
  title: { textAlign: 'center' },
  reasons: { flexGrow: 0, flexShrink: 1 },
});
