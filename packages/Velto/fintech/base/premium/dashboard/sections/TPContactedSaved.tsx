/*
 * Shows contacted and saved homes under two tabs, with a link to the full list of the chosen kind.
 * The `isSaved` flag steers everything: which tab is marked, which list is visible, which count is
 * used and where the link leads. Both counts come from the store, not from the lists on screen.
 * When the chosen count is zero, a hint takes the place of the link.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../../shared/useSuiteNavigation';
import { componentStrings, type DashboardSectionProps } from '../dashboardNames';
import { DashboardSection } from '../DashboardSection';
import { commonStrings } from '../dashboardStrings';
import { countContactedListings } from '../homes/contactedHomes';
import { TpContactedCarousel } from '../homes/TpContactedCarousel';
import { TpSavedProperties } from '../homes/TpSavedProperties';

/**
 * Contacted homes are counted per service, so a service missing here would be missing from the
 * total as well.
 */
const SERVICES = [SERVICE_TYPE.RENT_LC, SERVICE_TYPE.BUY_LC];

/** The homes that the buyer has found already. */
export const TPContactedSaved = (_props: DashboardSectionProps) => {
  const navigation = useSuiteNavigation();
  // The section opens on the contacted homes, and the choice lasts as long as the component stays
  // mounted.
  const [isSaved, setSaved] = useState(false);
  // Takes the whole slice, because `countContactedListings` picks out one service from it at a
  // time.
  const contacted = useSuiteSelector(({ contactedProperties }) => contactedProperties);
  const savedCount = useSuiteSelector(({ favouritesDetails }) => favouritesDetails.data.length);
  // With 2 homes to rent and 3 to buy the sum is 5, and the link ends in "(5)".
  const contactedCount = SERVICES.reduce(
    (sum, service) => sum + countContactedListings(contacted, service),
    0,
  );
  const count = isSaved ? savedCount : contactedCount;

  // A plain function and not a component, so the tabs keep their identity between renders. The
  // test id hangs on the exact title, so a tab with any other title would count as the contacted
  // one.
  const renderTab = (title: string, isChosen: boolean, choose: () => void) => (
    <PressArea
      accessibilityState={{ selected: isChosen }}
      onPress={choose}
      role="tab"
      style={[styles.tab, isChosen && styles.chosen]}
      testID={title === componentStrings.SAVED_PROPERTIES ? 'tpSavedTab' : 'tpContactedTab'}
    >
      <BaseText look={[styles.tabText, isChosen && styles.chosenText]}>{title}</BaseText>
    </PressArea>
  );

  // Hiding with `display: 'none'` keeps both lists mounted, so switching tabs loses none of their
  // state. A `false` in a style is ignored, which leaves the chosen list visible.
  return (
    <DashboardSection id={componentStrings.TP_CONTACTED_SAVED} style={styles.section}>
      <View role="tablist" style={styles.tabs}>
        {renderTab(componentStrings.CONTACTED_PROPERTIES, !isSaved, () => setSaved(false))}
        {renderTab(componentStrings.SAVED_PROPERTIES, isSaved, () => setSaved(true))}
      </View>
      {/* Both stay, as each asks for its own homes. */}
      <View style={isSaved && styles.hidden}>
        <TpContactedCarousel />
      </View>
      <View style={!isSaved && styles.hidden}>
        <TpSavedProperties />
      </View>
      {count === 0 ? (
        <BaseText look={styles.empty}>
          {isSaved
            ? 'Press the heart on a home, and you find it here.'
            : 'Homes whose sellers you contact gather here.'}
        </BaseText>
      ) : (
        <PressArea
          hitSlop={8}
          onPress={() =>
            navigation.navigate(isSaved ? 'VIEW_ALL_SAVED_PROPERTY' : 'VIEW_ALL_CONTACTED_PROPERTY')
          }
          role="link"
          style={styles.all}
          testID="tpFoundAll"
        >
          <BaseText look={styles.link}>{`${commonStrings.VIEW_ALL} (${count})`}</BaseText>
        </PressArea>
      )}
    </DashboardSection>
  );
};
// The same constant is the section's `id` above, so the name shown in React's tools matches it.
TPContactedSaved.displayName = componentStrings.TP_CONTACTED_SAVED;

/**
 * `chosen` and `chosenText` override just the colours, so the tabs don't shift when the choice
 * changes.
 */
const styles = StyleSheet.create({
  section: { gap: 16, paddingVertical: 20, backgroundColor: COLORS.violet1d },
  tabs: { flexDirection: 'row', marginHorizontal: 20 },
  tab: {
    flex: 1,
    alignItems: 'center',
    paddingBottom: 10,
    borderBottomWidth: 2,
    borderBottomColor: Generic.white10,
  },
  chosen: { borderBottomColor: COLORS.pink49 },
  tabText: { ...Titles.t12_500, color: Generic.white60, textAlign: 'center' },
  chosenText: { color: COLORS.white },
  hidden: { display: 'none' },
  empty: { ...Titles.t12_500, paddingHorizontal: 20, color: Generic.white60, textAlign: 'center' },
  all: { alignSelf: 'center' },
  link: { ...Titles.t12_500, color: COLORS.pink49 },
});
