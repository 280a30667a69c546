/*
 * Shows a card that invites suggestions and opens the rating modal when its button is pressed. A
 * press first fetches the feedback options, then hands them to the modal as its arguments. Between
 * the two the person may leave the page or open another modal, so both are checked after the wait
 * and not before it.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { dashboardEvents, hitPostPurchageEvents } from '../dashboard/dashboardEvents';
import { openDashboardModal } from '../dashboard/dashboardModals';
import { componentStrings, type DashboardSectionProps } from '../dashboard/dashboardNames';
import { DashboardSection } from '../dashboard/DashboardSection';
import { commonStrings, strings } from '../dashboard/dashboardStrings';
import { TpNudgeButton } from '../dashboard/kit/TpNudgeButton';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';
import { getPostPurchageFeedBackOptions } from '../premiumPlanActions';
import type { PremiumState } from '../state/PremiumState';

/** Asks for what could be better. */
export const TPRateUs = (_props: DashboardSectionProps) => {
  // The store is read directly, not through a selector: `getState` gives the state at the moment
  // of the call, even after a wait, and the card does not render again when that state changes.
  const { dispatch, getState } = useStore<PremiumState>();
  const navigation = useSuiteNavigation();
  // A ref changes at once, while state would show its new value only after the next render. Two
  // quick presses within one render are therefore told apart.
  const isAsking = useRef(false);

  const rate = async (): Promise<void> => {
    // The event goes out before the check below, so a press that is then ignored still counts in
    // analytics.
    hitPostPurchageEvents({ cta_type: dashboardEvents.RATE_US });
    // A second press is a slip.
    if (isAsking.current) return;
    isAsking.current = true;
    try {
      const feedbackOptions = await createPromiseDispatch(getPostPurchageFeedBackOptions, dispatch);
      // Read after the wait on purpose: a value taken before the request could miss a modal that
      // opened in the meantime.
      const { commonModalType } = getState().tenantMonitization.upgradeCommonModalType;
      // They may have gone on meanwhile.
      if (navigation.isFocused() && !commonModalType)
        dispatch(openDashboardModal('RateUsModal', { feedbackOptions }));
    } catch {
      // Without the options there is nothing to ask.
    } finally {
      // Runs after success and failure alike. Without it, one failed request would leave the
      // button dead until the card is mounted again.
      isAsking.current = false;
    }
  };

  return (
    <DashboardSection id={componentStrings.TP_RATE_US} style={styles.section}>
      <BaseText accessibilityRole="header" look={styles.title}>
        {commonStrings.SUGGESTIONS}
      </BaseText>
      <View style={styles.card}>
        <KitImage resizeMode="contain" source={PREMIUM_PLAN_IMAGES.thumbsUp} style={styles.picture} />
        <BaseText look={styles.text}>{strings.ANY_SUGGESTIONS_LET_KNOW}</BaseText>
        <TpNudgeButton
          onPress={() => void rate()}
          style={styles.button}
          testID="tpRateUs"
          title={strings.RATE_US}
        />
      </View>
    </DashboardSection>
  );
};
TPRateUs.displayName = componentStrings.TP_RATE_US;

const styles = StyleSheet.create({
  section: { gap: 12, paddingVertical: 12, paddingHorizontal: 20, backgroundColor: COLORS.violet1d },
  title: { ...Titles.t16_500, color: COLORS.white },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
  },
  picture: { width: 26, height: 26 },
  text: { ...SubTitles.s12_400, flex: 1, lineHeight: 17, color: Generic.white80 },
  button: { height: 36 },
});
