/*
 * Describes the offer of the caller card that comes up by itself on the home, shown in the modal
 * box while the selector says it is due. Putting it off merely closes the box; an answer closes it
 * and is dispatched.
 */
import { StyleSheet, View } from 'react-native';
import type { HomeOpening } from '../../home/HomeSection';
import { trackEvent } from '../../shared/analytics';
import { hideModal, showModal } from '../../shared/modalBox';
import { Analytics } from '../../shared/sellerEvents';
import { incrementChorvelrCount, isCallerCardDue, setUserDataForChorvelr } from './callerCard';
import { ChorvelPermissionCard } from './ChorvelPermissionCard';

const { EVENT_CATEGORY, EVENT_ACTION } = Analytics;

export const callerCardOpening: HomeOpening = {
  key: 'callerCard',
  isDue: isCallerCardDue,
  after: 3000,
  open: () => (dispatch) => {
    trackEvent(EVENT_CATEGORY.CALL_LOG, EVENT_ACTION.CARD_SEEN);
    showModal({
      renderedComponent: () => (
        <View style={styles.box}>
          <ChorvelPermissionCard
            onLater={() => hideModal()}
            setUserDataForChorvelr={(isGranted) => {
              // Closed first, whatever the answer, so a refusal does not leave the offer standing.
              hideModal();
              dispatch(setUserDataForChorvelr(isGranted));
            }}
          />
        </View>
      ),
    });
    // Counted on showing, not on answering, so an offer that is ignored uses up one of the six.
    dispatch(incrementChorvelrCount());
  },
};

const styles = StyleSheet.create({ box: { paddingHorizontal: 16, paddingTop: 28, paddingBottom: 12 } });
