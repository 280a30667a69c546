/*
 * Fills a whole screen with a notice when a detail page has nothing to show. What is gone for good
 * gets an explanation without a button; any other failure gets a button that runs the caller's
 * `handleError` and then reports the press to analytics.
 */
import { StyleSheet } from 'react-native';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { Analytics } from '../../shared/sellerEvents';

const { UNKNOWN_ERROR, ERROR_MESSAGE, ERROR_ACTION } = SELLER_CONSTANTS;
const { EVENT_CATEGORY, EVENT_ACTION, EVENT_LABEL } = Analytics;

interface DetailErrorScreenProps {
  title: string;
  /** To try again wouldn’t help. */
  isGone?: boolean;
  /**
   * Runs on a press of the button, so it isn't called from here while `isGone` is set.
   */
  handleError: () => void;
}

/** Nothing is known of the listing or project, and it can’t be had now. */
export const DetailErrorScreen = ({ title, isGone = false, handleError }: DetailErrorScreenProps) => {
  // The retry goes first and isn't awaited, so the event records that somebody tried again, not
  // that it worked.
  const tryAgain = (): void => {
    handleError();
    trackEvent(EVENT_CATEGORY.EMPTY_STATE, EVENT_ACTION.ERROR, EVENT_LABEL.tryAgainLabel);
  };
  return (
    <Screen contentStyle={styles.page} testID="detailError" title={title}>
      {isGone ? (
        <Notice
          testID="detailGone"
          text="It may have been deleted, or belong to another account."
          title="It isn’t there any more"
        />
      ) : (
        <Notice
          buttonTitle={ERROR_ACTION}
          onPress={tryAgain}
          testID="detail"
          text={ERROR_MESSAGE}
          title={UNKNOWN_ERROR}
        />
      )}
    </Screen>
  );
};

/**
 * `flexGrow` lets the content fill the screen, without which there would be no spare height to
 * centre the notice in.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1, justifyContent: 'center' } });
