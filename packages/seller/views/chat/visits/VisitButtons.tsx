/*
 * Offers the visit actions of a chat, with one row of buttons for the seeker and another for the
 * seller. Which buttons appear follows from the status, from whether there are hours and from
 * whether the home is sold. Cancelling and answering are dispatched from here and block the row's
 * buttons until they settle; booking, moving and opening hours lead to other pages. Neither row
 * changes the status itself: it comes in as a prop.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@tavreno/common/platform/showAlert';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import type { ChatInboxRow } from '../chatActions';
import { answerVisit, cancelVisit } from './agreeOnVisit';
import { BOOKING_STATUS } from './VISIT_CONSTANTS';
import { isAppointmentAccepted, isAppointmentStatusPending } from './visitStatus';

interface VisitButtonsProps {
  dialog: ChatInboxRow;
  /** How the visit stands by now. Nothing without one. */
  status: string | undefined;
  /** There are hours to choose from. */
  hasHours: boolean;
  isPropertySold: boolean;
}

interface VisitButtonProps {
  title: string;
  onPress: () => void;
  /**
   * Gives the button the tinted background that marks the main choice in its row.
   */
  isFirst?: boolean;
  disabled?: boolean;
  testID: string;
}

/**
 * The disabled state is passed twice: once to stop presses and once for screen readers.
 */
const VisitButton = ({ title, onPress, isFirst = false, disabled = false, testID }: VisitButtonProps) => (
  <PressArea
    accessibilityState={{ disabled }}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, isFirst && styles.first, disabled && styles.disabled]}
    testID={testID}
  >
    <RoleText tone="accent">{title}</RoleText>
  </PressArea>
);

/** While one of them is under way, none takes a press. */
const useOneAtATime = () => {
  // Each row that calls the hook has its own flag, shared by the buttons in that row.
  const [isBusy, setBusy] = useState(false);
  const run = async (road: () => Promise<unknown>): Promise<void> => {
    setBusy(true);
    // The result is dropped; the wait is there so that the buttons stay disabled until the action
    // has finished.
    await road();
    setBusy(false);
  };
  return { isBusy, run };
};

/** A seeker asks for a visit, moves it, or cancels it. */
export const BuyerVisitButtons = ({ dialog, status, hasHours, isPropertySold }: VisitButtonsProps) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { isBusy, run } = useOneAtATime();
  // A rejected, cancelled or expired visit doesn't count, so the seeker is offered a new booking
  // instead of a move.
  const isAlive = isAppointmentStatusPending(status) || isAppointmentAccepted(status);
  // The request starts only from the second button of the alert; until then the row isn't busy.
  const cancel = (): void =>
    showAlert('Cancel your visit?', 'The seller won’t expect you any more.', [
      { text: 'Keep it' },
      { text: 'Cancel visit', onPress: () => void run(() => dispatch(cancelVisit(dialog))) },
    ]);
  // An accepted visit with free hours gives Cancel and Move; no visit gives just the booking
  // button. Once the home is sold, or without hours, a live visit can still be cancelled but not
  // moved. The key makes the second button mount anew when it changes between booking and moving.
  return (
    <View style={styles.buttons}>
      {isAlive && <VisitButton disabled={isBusy} onPress={cancel} testID="cancelVisit" title="Cancel" />}
      {hasHours && !isPropertySold && (
        <VisitButton
          key={String(isAlive)}
          isFirst
          disabled={isBusy}
          onPress={() => navigation.navigate('BOOK_VISIT_SCREEN', dialog)}
          testID="bookVisit"
          title={isAlive ? 'Move' : 'Book a visit'}
        />
      )}
    </View>
  );
};

/** A seller answers who asks for a visit, or says when one is possible. */
export const SellerVisitButtons = ({ dialog, status, hasHours, isPropertySold }: VisitButtonsProps) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  // The hooks stay above the early returns below, since React needs them in the same order at each
  // render.
  const { isBusy, run } = useOneAtATime();
  const { propertyId, propertyType } = dialog;
  // Comes before the check for a sold home, so a request that is still waiting can be declined or
  // accepted after the sale.
  if (isAppointmentStatusPending(status))
    return (
      <View style={styles.buttons}>
        <VisitButton
          disabled={isBusy}
          onPress={() => void run(() => dispatch(answerVisit(dialog, BOOKING_STATUS.REJECTED)))}
          testID="declineVisit"
          title="Decline"
        />
        <VisitButton
          isFirst
          disabled={isBusy}
          onPress={() => void run(() => dispatch(answerVisit(dialog, BOOKING_STATUS.ACCEPTED)))}
          testID="acceptVisit"
          title="Accept"
        />
      </View>
    );
  // With nothing to answer, a sold home needs no visit hours, and the row disappears.
  if (isPropertySold) return null;
  // Also shown beside an accepted visit. The button is tinted only while there are no hours, when
  // opening some is the next step.
  return (
    <View style={styles.buttons}>
      <VisitButton
        isFirst={!hasHours}
        onPress={() => navigation.navigate('VISIT_TIMINGS_SCREEN', { propertyId, propertyType })}
        testID="openVisitTimings"
        title={hasHours ? 'Visit timings' : 'Open hours'}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', columnGap: 8, marginLeft: 'auto' },
  button: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  first: { backgroundColor: ROLES.light.tint },
  disabled: { opacity: 0.5 },
});
