/*
 * Lays out the invitation page: a scrolling body with a sticky button as its footer. On mounting
 * it reports that it was opened and dispatches requests for what it needs. The code and the page's
 * texts are asked for when the store lacks them, the configuration on each mount. The parts below
 * are handed no data but the means to share.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { EC } from '../../payrent/shared/payRentEvents';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { PocConfigActions } from '../../shell/state/PocConfigActions';
import { EA } from '../rewardsEvents';
import { InviteContent } from './InviteContent';
import { InviteStepsTracker } from './InviteStepsTracker';
import { InviteStickyButton } from './InviteStickyButton';
import { InviteTopSection } from './InviteTopSection';
import { REFERAL_SCREEN_TEST_IDS } from './REFERAL_SCREEN_TEST_IDS';
import { ReferralSelectors } from './ReferralSelectors';
import { ReferralV2Actions } from './ReferralV2Actions';
import { useShareInvitation } from './useShareInvitation';

/** Asks the payer to invite friends. */
export const ReferralInviteScreen = () => {
  const dispatch = useDispatch();
  // The store itself is enough here: the checks in the effect need one look on mounting, so this
  // component needn't subscribe to the values, and a code that arrives later doesn't run the
  // effect again.
  const { getState } = useStore<SuiteState>();
  // Called once for the page, so the footer and the content share through the same `referEarn`.
  const { referEarn, isBusy } = useShareInvitation();
  useEffect(() => {
    trackEvent(EC.POC_HOME_PAGE, EA.INVITE_NOW_OPENED);
    if (!ReferralSelectors.getReferralCode(getState())) dispatch(ReferralV2Actions.fetchReferralCode({}));
    dispatch(ReferralV2Actions.fetchReferralConfig());
    // The page's texts are there already for who has come from paying rent.
    if (!ReferralSelectors.getReferalScreenStaticData(getState()))
      dispatch(PocConfigActions.fetchConfigGroupsReq(undefined));
  }, [dispatch, getState]);
  return (
    <Screen
      dark
      footer={<InviteStickyButton isBusy={isBusy} referEarn={referEarn} />}
      header={null}
      scroll={false}
      testID={REFERAL_SCREEN_TEST_IDS.MAIN_SCREEN}
    >
      <ScrollView contentContainerStyle={styles.list} testID={REFERAL_SCREEN_TEST_IDS.SCROLL_VIEW}>
        <View testID={REFERAL_SCREEN_TEST_IDS.REFERAL_CONTENT}>
          <InviteTopSection />
          <InviteContent referEarn={referEarn} />
          <InviteStepsTracker />
        </View>
      </ScrollView>
    </Screen>
  );
};

const styles = StyleSheet.create({ list: { paddingBottom: 16 } });
