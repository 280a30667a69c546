/*
 * Shows a carousel with the first recommended homes, and fetches the list anew each time the
 * screen gains focus. Until an answer has come it shows a shimmer; after that, either homes, a
 * retry when loading failed, or a way to add a requirement. Waiting is told by identity: the list
 * object that was there at the start, or at the last retry, is remembered, and any other object
 * counts as the answer. Homes already on show stay visible while a later fetch runs.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../../shared/useSuiteNavigation';
import { isCuratedLocked, mayCuratedUnlock } from '../../homes/isCuratedLocked';
import { fetchCuratedList } from '../../premiumPlanActions';
import { STRINGS } from '../../state/guidedFlowStrings';
import type { PremiumState } from '../../state/PremiumState';
import { componentStrings, type DashboardSectionProps } from '../dashboardNames';
import { DashboardSection } from '../DashboardSection';
import { commonStrings } from '../dashboardStrings';
import { HomeCarousel } from '../homes/HomeCarousel';
import { SectionHead } from '../homes/SectionHead';
import { DashboardShimmer } from '../kit/DashboardShimmer';
import { TpGradientButton } from '../kit/TpGradientButton';
import { scrollToSection } from '../layoutConfigHandler';

/**
 * With 5 homes all are shown and nothing follows them; with 6, the first 5 are shown and a button
 * to see the rest ends the carousel.
 */
const MOST = 5;

/**
 * Hands out the stored object itself. A copy made here would differ from the remembered list at
 * once and end the shimmer before any answer.
 */
const getCuratedList = ({ tenantMonitization }: PremiumState) => tenantMonitization.curatedList;

/** The first homes that were picked for the buyer. Without any, they can tell what they look for. */
export const TPSmartRecomm = (_props: DashboardSectionProps) => {
  const dispatch = useSuiteDispatch();
  const navigation = useSuiteNavigation();
  const list = useSuiteSelector(getCuratedList);
  const isLocked = useSuiteSelector(isCuratedLocked);
  const isUnsettled = useSuiteSelector(mayCuratedUnlock);
  // Every answer brings a new list, even an empty one. Until then it is this one.
  const [awaited, setAwaited] = useState(list);
  // An answer without hits counts as an empty list, so the length can be read everywhere below.
  const homes = (list.hits ?? []) as readonly ListingHit[];
  // Another requirement leads to other homes.
  useFocusEffect(useCallback(() => void dispatch(fetchCuratedList()), [dispatch]));

  const viewAll = (): void => navigation.navigate('VIEW_ALL_CURATED_PROPERTY');

  const tryAgain = (): void => {
    // The failed list becomes the awaited one, which swaps the retry button for the shimmer until
    // another object arrives. A reducer that changed the list in place would leave the shimmer
    // standing.
    setAwaited(list);
    dispatch(fetchCuratedList());
  };

  const renderEmpty = () => {
    // Homes can be there and still lead here, while it is unsettled whether they will unlock. The
    // shimmer then covers them, so they aren't first drawn locked and then open.
    if (list === awaited || homes.length) return <DashboardShimmer style={styles.placeholder} />;
    // A failure and an empty answer need different ways on: the first asks for the same list
    // again, the second leads to the requirement that new picks depend on.
    return (
      <View style={styles.empty}>
        <BaseText look={styles.text}>
          {list.hasFailed ? 'Your homes didn’t load' : commonStrings.EMPTY_SMART_SUGGESTION}
        </BaseText>
        {list.hasFailed ? (
          <TpGradientButton onPress={tryAgain} testID="tpRecommRetry" title="Try again" />
        ) : (
          <TpGradientButton
            isGradient
            onPress={() => navigation.navigate('REQUIRMENT_GATHERING_1_SCREEN')}
            testID="tpRecommRequirement"
            title={STRINGS.ADD_REQUIREMENT}
          />
        )}
      </View>
    );
  };

  // The link to all homes needs at least one home, but doesn't wait for the lock to settle. Locked
  // or not, the carousel gets the same homes; unlocking scrolls to the upgrade plans on this page.
  return (
    <DashboardSection id={componentStrings.TP_SMART_RECOMM} style={styles.section}>
      <SectionHead
        onViewAll={homes.length ? viewAll : undefined}
        subTitle={commonStrings.POWERED_BY_AI}
        testID="tpRecommAll"
        title={commonStrings.SMART_RECOMMENDATION}
      />
      {homes.length && !isUnsettled ? (
        <HomeCarousel
          end={
            homes.length > MOST && (
              <View style={styles.more}>
                <TpGradientButton isGradient onPress={viewAll} title={commonStrings.CHECK_MORE} />
              </View>
            )
          }
          homes={homes.slice(0, MOST)}
          isLocked={isLocked}
          onUnlock={() =>
            scrollToSection(componentStrings.TP_UPGRADE_PLANS, componentStrings.TP_SMART_RECOMM)
          }
          source="curated_list_tp"
          testID="tpRecommHomes"
        />
      ) : (
        renderEmpty()
      )}
    </DashboardSection>
  );
};
TPSmartRecomm.displayName = componentStrings.TP_SMART_RECOMM;

const styles = StyleSheet.create({
  section: { gap: 16, paddingVertical: 20, backgroundColor: COLORS.violet1d },
  placeholder: { marginHorizontal: 20 },
  empty: {
    alignItems: 'center',
    gap: 14,
    marginHorizontal: 20,
    padding: 20,
    borderRadius: 15,
    backgroundColor: 'rgba(255, 255, 255, 0.06)',
  },
  text: { ...SubTitles.s12_400, lineHeight: 18, color: COLORS.white, textAlign: 'center' },
  more: { justifyContent: 'center' },
});
