/*
 * Puts the plan's name and a back button above a header that is chosen for the reader. The choice
 * is a chain of checks in which the first match wins: loading, won discount, PG service, blocker,
 * slides, and last the default text. It draws on the page state from useTP, on the store and on
 * the copy from headerContent.
 */
import { StyleSheet, View } from 'react-native';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Shimmer } from '@tavreno/common/ui/dark/Shimmer';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useTP } from '../../kit/useTP';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { useHeaderSlides } from './headerContent';
import { headerStyles } from './headerStyles';
import { TpBlockerNewHeader } from './TpBlockerNewHeader';
import { TpDefaultHeaderContent } from './TpDefaultHeaderContent';
import { TpGamificationHeader } from './TpGamificationHeader';
import { TpHeaderImage } from './TpHeaderImage';
import { TpHeaderSlides } from './TpHeaderSlides';
import { TpPgHeaderContent } from './TpPgHeaderContent';

/** What is said above the plans comes with them. */
const TpHeaderLoader = () => (
  <View style={headerStyles.content} testID="tpHeaderLoader">
    <Shimmer style={styles.title} />
    <Shimmer style={styles.text} />
  </View>
);

/** What fits who reads it. */
const TpLandingHeader = ({ fromPage }: { fromPage?: string }) => {
  // All hooks run before the first return, as their order must be the same on each render
  // whichever header is chosen.
  const { state, fromLead } = useTP();
  const { discountApplied } = useSuiteSelector(TpPlanSelectors.isGamificationDiscount);
  const blocker = useSuiteSelector(({ tenantMonitization }) => tenantMonitization.headerBeData.blocker_hero);
  const slides = useHeaderSlides();
  // Placeholders show only while there is neither content, error nor product. On a reload with
  // plans in place the header stays, and after an error one of the headers below is shown instead
  // of an endless shimmer.
  if (!state.isContentShow && !state.isContentError && !state.products.length) return <TpHeaderLoader />;
  // A won discount comes before the PG check, so its winner sees it on the PG plans too.
  if (discountApplied) return <TpGamificationHeader />;
  if (state.isPgService) return <TpPgHeaderContent fromPage={fromPage} />;
  // Needs both a reader who comes from a lead and a blocker text from the back end; lacking
  // either, the general headers follow.
  if (fromLead && !isEmpty(blocker)) {
    const isFromLink = fromPage === SOURCES.DEEP_LINKS;
    return <TpBlockerNewHeader data={fieldsOf(blocker)} fromMoeDeeplink={isFromLink} />;
  }
  return slides.length ? <TpHeaderSlides data={slides} /> : <TpDefaultHeaderContent />;
};

interface TpPlanPageHeaderProps {
  onBackArrow: () => void;
  fromPage?: string;
}

/**
 * The hook call within the props is unconditional, so it keeps to the rules of hooks; it must not
 * be moved behind a condition.
 */
export const TpPlanPageHeader = ({ onBackArrow, fromPage }: TpPlanPageHeaderProps) => (
  <View>
    <View style={styles.top}>
      <TpHeaderImage isPgService={useTP().state.isPgService} />
      <HeaderBackButton color={COLORS.white} onPress={onBackArrow} resourceID="tpBack" style={styles.back} />
    </View>
    <TpLandingHeader fromPage={fromPage} />
  </View>
);

/**
 * The back button is placed absolutely, so it takes no room and the name stays centred in the bar.
 */
const styles = StyleSheet.create({
  top: { height: 56, alignItems: 'center', justifyContent: 'center' },
  title: { width: '70%', height: 24, alignSelf: 'center' },
  text: { width: '50%', height: 16, alignSelf: 'center' },
  back: { position: 'absolute', left: 0, top: 16 },
});
