/*
 * Shows the invite button at the foot of the page, and reports and starts the invitation after a
 * pause in the presses.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../rewardsEvents';
import { REFERAL_SCREEN_TEST_IDS } from './REFERAL_SCREEN_TEST_IDS';
import { useInvitePage } from './useInvitePage';

interface InviteStickyButtonProps {
  referEarn?: () => void;
  isBusy?: boolean;
}

/**
 * In milliseconds.
 */
const PAUSE = 800;

/** Several presses in a row count as one, once they have paused. */
export const InviteStickyButton = ({ referEarn, isBusy = false }: InviteStickyButtonProps) => {
  const { buttonTitle } = useInvitePage();
  const { card } = useRoles();
  const [presses, setPresses] = useState(0);
  // An effect event sees the latest `referEarn` without being a dependency, so a new callback from
  // the parent doesn't start the wait again.
  const act = useEffectEvent(() => {
    trackEvent(EC.POC_INVITE_NOW_PAGE, EA.CTA_CLICKED);
    referEarn?.();
  });
  // A further press clears the running timer: presses at 0, 300 and 600 ms act once, at 1400.
  // Unmounting clears it too, so leaving within the pause sends nothing. The count of 0 keeps the
  // first render from acting.
  useEffect(() => {
    if (!presses) return undefined;
    const timer = setTimeout(() => act(), PAUSE);
    return () => clearTimeout(timer);
  }, [presses]);
  return (
    <View style={[styles.bar, { backgroundColor: card }]} testID={REFERAL_SCREEN_TEST_IDS.STICKY_BUTTON}>
      <PrimaryButton
        isBusy={isBusy}
        onPress={() => setPresses((count) => count + 1)}
        testID="invite_now"
        title={buttonTitle || 'Invite now'}
      />
    </View>
  );
};

const styles = StyleSheet.create({ bar: { paddingHorizontal: 24, paddingVertical: 12 } });
