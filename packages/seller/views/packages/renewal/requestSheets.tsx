/*
 * Draws the closing messages of a request as thin wrappers around `StatusBottomSheet`, differing
 * in words, picture and button colours. They keep no state and don't close themselves: the button
 * only calls the callback passed in, so whoever opens a sheet must also close it.
 */
import { StyleSheet } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { RENEWAL_IMAGES } from '../../shared/RENEWAL_IMAGES';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { StatusBottomSheet } from '../../shared/StatusBottomSheet';

const {
  BROKER_CALLBACK_REQUEST_MSG_1,
  BROKER_CALLBACK_REQUEST_MSG_2,
  BROKER_CALLBACK_REQUEST_MSG_3,
  BROKER_RENEWAL_REQUEST_MSG1,
  BROKER_RENEWAL_REQUEST_MSG2,
  CALLBACK_REQUESTED,
  OK_THANKS,
  RENEWAL_REQUEST_POPUP_MSG,
  RENEWAL_REQUEST_RAILSED,
} = SELLER_CONSTANTS;

// What sheets hold that tell how a request has ended.

/** A broker’s renewal is on its way. */
export const BrokerRenewalRequestSheet = ({ onCloseModal }: { onCloseModal: () => void }) => (
  <StatusBottomSheet
    buttonText={OK_THANKS}
    headerText={BROKER_RENEWAL_REQUEST_MSG1}
    iconStyle={styles.picture}
    onButtonPress={onCloseModal}
    statusIcon={RENEWAL_IMAGES.callback}
    subHeaderText={BROKER_RENEWAL_REQUEST_MSG2}
  />
);

interface BrokerCallbackRequestedSheetProps {
  onClose: () => void;
  /** 1 while somebody can call, 2 when they can’t. */
  isInWorkingHours?: number;
}

/**
 * Only 1 and 2 have words of their own. When `isInWorkingHours` is left out it becomes 0, which
 * the map lacks, so the third message is shown; the same goes for any other number.
 */
const CALLBACK_TEXTS = new Map([
  [1, BROKER_CALLBACK_REQUEST_MSG_1],
  [2, BROKER_CALLBACK_REQUEST_MSG_2],
]);

export const BrokerCallbackRequestedSheet = ({
  onClose,
  isInWorkingHours = 0,
}: BrokerCallbackRequestedSheetProps) => (
  <StatusBottomSheet
    buttonText={OK_THANKS}
    headerText={CALLBACK_REQUESTED}
    iconStyle={styles.picture}
    onButtonPress={onClose}
    statusIcon={RENEWAL_IMAGES.callback}
    subHeaderText={CALLBACK_TEXTS.get(isInWorkingHours) ?? BROKER_CALLBACK_REQUEST_MSG_3}
  />
);

/**
 * Unlike its neighbours, it sets the button's colours itself, taken from the light roles.
 */
export const RenewalRequestRaisedSheet = ({ onClose }: { onClose: () => void }) => (
  <StatusBottomSheet
    buttonColor={ROLES.light.inset}
    buttonText={OK_THANKS}
    buttonTextColor={ROLES.light.accent}
    headerText={RENEWAL_REQUEST_RAILSED}
    iconStyle={styles.picture}
    onButtonPress={onClose}
    statusIcon={RENEWAL_IMAGES.request}
    subHeaderText={RENEWAL_REQUEST_POPUP_MSG}
  />
);

/**
 * Stands below the components that use it, which works because they read it only when they render.
 */
const styles = StyleSheet.create({ picture: { width: 200, height: 130 } });
