/*
 * Takes a seller from choosing a reason to a finished status change. `useStatusReasons` holds the
 * choice, confirming sends it as a bulk write with a single entry, and the result comes back
 * through the store's current state rather than from the dispatch. Once that state tells of
 * success, the screen leaves and the confirmation route opens over the page before. After a
 * refusal it stays with the choice intact, so the seller can confirm again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { getTitle } from '../card/listingNames';
import { setListingsCurrentState, updateListingStatusBulk } from '../listingActions';
import { ListingStatusSelectors } from '../writes/listingStatus';
import { reasonsTitle } from './ListingReasonsPicker';
import { sendGaEventOnBackButtonPress } from './sendGaEventOnBackButtonPress';
import type { StatusChange } from './StatusChange';
import { StatusReasons } from './StatusReasons';
import { completedEvent, wordsOf } from './statusWords';
import { useStatusReasons } from './useStatusReasons';

const { LISTINGS_STATE_DEFAULT, LISTINGS_STATE_CAN_NOT_UPDATED, SERVICE_BUY } = SELLER_CONSTANTS;

/** Asks brokers and builders why, and stays until the change has gone through. */
export const StatusChangeReasonsScreen = ({
  route: { params: change },
}: {
  route: { params: StatusChange };
}) => {
  const { id, service, statusToChange: status, title, isCommercial } = change;
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const chosen = useStatusReasons(status);
  const outcome = useSellerSelector(ListingStatusSelectors.getCurrentState);
  const [isSent, setSent] = useState(false);
  // Success is whatever is neither the resting state nor the refusal, so a new failure state in
  // the store would count as done unless it is added here.
  const isDone = outcome !== LISTINGS_STATE_DEFAULT && outcome !== LISTINGS_STATE_CAN_NOT_UPDATED;

  const confirm = (): void => {
    const { reason, text, isComplete } = chosen;
    // `reason` is checked beside `isComplete` because TypeScript can't tell from the second that
    // the first is set.
    if (!reason || !isComplete) return;
    // The text goes out trimmed, so "  Moved " is sent as "Moved", and a reason that asks for no
    // words sends an empty text.
    const entries = [{ flat_id: id, status, reason: text.trim(), reason_id: reason.id }];
    // How an earlier change ended says nothing of this one.
    dispatch(setListingsCurrentState({ current_state: LISTINGS_STATE_DEFAULT }));
    // Until this is set, a success left in the store by an earlier change doesn't close the screen
    // as it opens.
    setSent(true);
    dispatch(
      updateListingStatusBulk({
        user_flats: service === SERVICE_BUY ? { buy: entries, rent: [] } : { buy: [], rent: entries },
        id,
        service,
        isCommercial,
        isCalledFromDetailPage: change.isCalledFromDetailPage,
        resolveReports: change.resolveReports,
        gaEventData: completedEvent(title, change.gaEventData, reason),
        // A refusal is told by a toast. What has gone through is told over the page before.
        showStatusChange: true,
      }),
    );
  };

  // An effect event reads the latest `navigation` and `title` without making them dependencies,
  // which could run the effect a second time.
  const end = useEffectEvent(() => {
    // Leaving comes first, so that the dialog lands over the page before and not over the reasons.
    leaveScreen(navigation);
    const confirmationDialogStatus = wordsOf(title)?.done;
    if (confirmationDialogStatus)
      navigation.navigate('LISTING_STATUS_CHANGED', { service, confirmationDialogStatus });
  });
  useEffect(() => {
    if (isSent && isDone) end();
  }, [isSent, isDone]);

  // Turning back is reported as a closed change. `end` leaves without this event because there the
  // change went through.
  const goBack = (): void => {
    sendGaEventOnBackButtonPress(title, change.gaEventData);
    leaveScreen(navigation);
  };

  return (
    <Screen
      contentStyle={styles.content}
      footer={
        <PrimaryButton
          disabled={!chosen.isComplete}
          isBusy={isSent && outcome === LISTINGS_STATE_DEFAULT}
          onPress={confirm}
          style={styles.button}
          testID="confirmStatusChange"
          title={title}
        />
      }
      onBack={goBack}
      testID="statusChangeReasons"
      title={`${title} listing`}
    >
      <RoleText kind="heading">{reasonsTitle(change)}</RoleText>
      <RoleText tone="quiet">
        {[getTitle(change.item, { isCommercial }), `ID ${id}`].filter(Boolean).join(' · ')}
      </RoleText>
      <StatusReasons change={change} chosen={chosen} />
    </Screen>
  );
};

const styles = StyleSheet.create({
  content: { rowGap: 12, padding: 16 },
  button: { margin: 16 },
});
