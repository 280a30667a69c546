/*
 * Shows the homes that the store lists as unlocked, in a panel with a heading above and a carousel
 * below. One selector gives the list for both, so the number in the heading and the cards can't
 * differ. The heading's link opens the VIEW_ALL_UNLOCKED_PROPERTY route.
 */
import { StyleSheet } from 'react-native';
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../../shared/useSuiteNavigation';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { componentStrings } from '../dashboardNames';
import { DashboardSection } from '../DashboardSection';
import { commonStrings } from '../dashboardStrings';
import { HomeCarousel } from '../homes/HomeCarousel';
import { SectionHead } from '../homes/SectionHead';

/** The homes whose owners the plan has unlocked. */
export const TpSubscribedProperties = () => {
  const navigation = useSuiteNavigation();
  const homes = useSuiteSelector(TpPlanSelectors.getSubscribedProperties);
  // With no homes the whole panel is left out, so that no heading ends in "(0)". Both hooks stand
  // above this return, because React needs the same hooks in the same order on each render.
  if (!homes.length) return null;
  return (
    <DashboardSection id={componentStrings.TP_SUBSCRIBED_PROPERTY} style={styles.panel}>
      <SectionHead
        onViewAll={() => navigation.navigate('VIEW_ALL_UNLOCKED_PROPERTY')}
        testID="tpUnlockedAll"
        title={`${commonStrings.YOUR_UNLOCKED_PROPERTIES} (${homes.length})`}
      />
      <HomeCarousel homes={homes as readonly ListingHit[]} testID="tpUnlockedHomes" />
    </DashboardSection>
  );
};
TpSubscribedProperties.displayName = componentStrings.TP_SUBSCRIBED_PROPERTY;

const styles = StyleSheet.create({
  panel: {
    gap: 16,
    marginTop: 12,
    paddingVertical: 20,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: COLORS.violet1d,
  },
});
