/*
 * Shows the upgrades on offer as a row of cards on the dashboard and asks for them when the state
 * has none. The answer isn't read here: it arrives through the state, and only a failure is kept
 * locally. Until then there is a shimmer, or a message with a retry button. Buying goes through
 * the dashboard's purchase hook, and the other presses on a card open dashboard modals.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { GRAD_COLORS, GRAD_COORDS } from '../dashboard/dashboardGradients';
import { openDashboardModal } from '../dashboard/dashboardModals';
import { componentStrings, type DashboardSectionProps } from '../dashboard/dashboardNames';
import { DashboardSection } from '../dashboard/DashboardSection';
import { commonStrings } from '../dashboard/dashboardStrings';
import { DashboardShimmer } from '../dashboard/kit/DashboardShimmer';
import { TpGradientButton } from '../dashboard/kit/TpGradientButton';
import { useDashboardPurchase } from '../dashboard/useDashboardPurchase';
import { PREMIUM_PLAN_IMAGES } from '../kit/PREMIUM_PLAN_IMAGES';
import { fetchUpgradePackage } from '../premiumPlanActions';
import type { PremiumState } from '../state/PremiumState';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { TpUpgradePlanCard } from './TpUpgradePlanCard';

const SIDE = 20;
/**
 * Keeps cards from stretching on tablets and wide phones.
 */
const WIDEST = 340;
/** Of the next card. */
const PEEK = 32;

/**
 * Undefined means the plans aren't known yet, and an empty list means there is nothing better. The
 * component treats the two differently, so don't default this to an empty list.
 */
const getPlans = ({ tenantMonitization }: PremiumState) => tenantMonitization.upgradePackages?.products;

/**
 * Fills the section behind its content. It takes no presses, so the cards and the retry button
 * above it stay reachable.
 */
const TpUpgradeBackground = () => (
  <View style={styles.ground}>
    <Gradient
      colors={GRAD_COLORS.GRAD_3}
      end={GRAD_COORDS.COORD_22}
      start={GRAD_COORDS.COORD_21}
      style={StyleSheet.absoluteFill}
    />
    <KitImage source={PREMIUM_PLAN_IMAGES.curve} style={[styles.curve, styles.topCurve]} />
    <KitImage source={PREMIUM_PLAN_IMAGES.curve} style={[styles.curve, styles.bottomCurve]} />
    <KitImage resizeMode="contain" source={PREMIUM_PLAN_IMAGES.gem} style={styles.gem} />
  </View>
);

/** The plans that are better than the buyer's own. Whoever has the best one sees nothing here. */
export const TPUpgradePlans = (_props: DashboardSectionProps) => {
  const dispatch = useSuiteDispatch();
  const { width } = useWindowDimensions();
  const plans = useSuiteSelector(getPlans);
  // Used only for the plan's name in the subtitle.
  const own = useSuiteSelector(TpPlanSelectors.getPremiumUserData).current_plan;
  const { buyPlan } = useDashboardPurchase();
  // The number of the current try. It is a dependency of the effect, so raising it sends the
  // request again.
  const [tries, setTries] = useState(0);
  // Holds the number of the try that failed, and not a flag. At first it is undefined and differs
  // from 0, so the shimmer shows. When try 0 fails, both are 0 and the message shows. The retry
  // makes tries 1, and the shimmer is back with nothing to clear.
  const [failedTry, setFailedTry] = useState<number>();
  const isUnknown = !plans;

  // A purchase makes the state forget them: others are better than the new plan.
  useEffect(() => {
    // Plans already in the state are used as they are, so coming back to the dashboard asks for
    // nothing.
    if (!isUnknown) return;
    createPromiseDispatch(fetchUpgradePackage, dispatch).catch(() => setFailedTry(tries));
  }, [dispatch, isUnknown, tries]);

  // Has to stay below the hooks, since React needs them called in the same order on each render.
  // The section itself is still rendered with its id, only without content.
  if (plans && !plans.length) return <DashboardSection id={componentStrings.TP_UPGRADE_PLANS} />;

  const renderMissing = () =>
    failedTry === tries ? (
      <View style={styles.failed}>
        <BaseText look={styles.own}>The plans couldn’t be loaded.</BaseText>
        <TpGradientButton onPress={() => setTries(tries + 1)} testID="upgradesRetry" title="Try again" />
      </View>
    ) : (
      <DashboardShimmer style={styles.placeholder} />
    );

  // On a screen 360 wide this is 320. A single plan gets all 320, and several get 288 each, so
  // that the edge of the next card hints at scrolling. On a screen 600 wide, both cases stop at
  // 340.
  const wholeWidth = width - 2 * SIDE;
  const cardWidth = Math.min(plans?.length === 1 ? wholeWidth : wholeWidth - PEEK, WIDEST);
  return (
    <DashboardSection id={componentStrings.TP_UPGRADE_PLANS} style={styles.section}>
      <TpUpgradeBackground />
      <View style={styles.texts}>
        <BaseText accessibilityRole="header" look={styles.title}>
          {commonStrings.RENEW_UPGRADE_PLAN_SP_DISCOUNTED}
        </BaseText>
        <BaseText look={styles.own}>
          {`${commonStrings.U_CURR_PLAN_IS} ${textOf(own?.product_detail?.[0]?.name)}`}
        </BaseText>
      </View>
      {plans ? (
        <ScrollView
          contentContainerStyle={styles.cards}
          horizontal
          showsHorizontalScrollIndicator={false}
          testID="upgradePlans"
        >
          {plans.map((item, index) => (
            <TpUpgradePlanCard
              key={item.product_id ?? index}
              item={item}
              onBuy={() => buyPlan(item)}
              onGstPress={() => void dispatch(openDashboardModal('PriceGSTModal', { item }))}
              onInfoIconClick={({ title, info, icon }) =>
                void dispatch(openDashboardModal('InfoIconModal', { title, text: info, icon }))
              }
              onSeeAll={() => void dispatch(openDashboardModal('ContentModal', { item }))}
              style={{ width: cardWidth }}
            />
          ))}
        </ScrollView>
      ) : (
        renderMissing()
      )}
    </DashboardSection>
  );
};
// The same string as the section's id, so the two names agree.
TPUpgradePlans.displayName = componentStrings.TP_UPGRADE_PLANS;

/**
 * The right padding of the texts keeps them off the gem, which takes up 60 from the edge: 20 of
 * margin and 40 of width. The padding of 70 leaves 10 between them.
 */
const styles = StyleSheet.create({
  section: { gap: 16, paddingVertical: 24 },
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  curve: { position: 'absolute', width: 250, height: 200 },
  topCurve: { top: -80, right: -80 },
  bottomCurve: { bottom: -80, left: -80, transform: [{ rotate: '180deg' }] },
  gem: { position: 'absolute', top: 20, right: SIDE, width: 40, height: 40, opacity: 0.5 },
  texts: { gap: 6, paddingLeft: SIDE, paddingRight: 70 },
  title: { ...Titles.t16_500, lineHeight: 22, color: COLORS.white },
  own: { ...SubTitles.s12_400, lineHeight: 17, color: Generic.white80 },
  cards: { gap: 16, paddingHorizontal: SIDE },
  placeholder: { height: 320, marginHorizontal: SIDE },
  failed: { alignItems: 'center', gap: 12, marginHorizontal: SIDE, paddingVertical: 24 },
});
