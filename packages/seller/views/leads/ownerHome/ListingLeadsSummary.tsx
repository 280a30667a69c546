/*
 * Sets up to two counts side by side, each of which leads on when pressed, and an upgrade link
 * beneath if the caller hands over a way there. It keeps no state: numbers and navigation come in
 * as props. A number that is missing is treated differently from one that is zero, and the two
 * counts differ in when they are shown at all.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

/**
 * The first and the last are functions of the count, so the words can follow the number. An
 * unknown count of enquiries is passed to them as 0, which yields words without claiming a number.
 */
const { ENQUIRIES_COUNTED, LEAD_ASSURANCE_UPGRADE_NOW, MATCHING_SEEKERS } = SELLER_CONSTANTS;

interface ListingLeadsSummaryProps {
  /** Undefined if nobody could tell. */
  myLeadsCount: number | undefined;
  /**
   * At 0 the whole entry is left out, whereas the enquiries stay even at 0.
   */
  matchingBuyerLeadsCount: number;
  /**
   * Chooses the words for the matching count and nothing else.
   */
  isRent: boolean;
  navigateToLeadsPage: () => void;
  navigateToMatchingLeadsPage: () => void;
  /** Left out for a listing that has a package. */
  handleNavigateToPackageScreen?: () => void;
}

interface CountProps {
  /**
   * Compared with undefined and not by truthiness, so that 0 is still drawn as a number.
   */
  count: number | undefined;
  words: string;
  onPress: () => void;
  testID: string;
}

/**
 * The spoken label joins number and words: 3 gives “3 enquiries”. Without a count the template
 * starts with a space, which trim takes away, leaving “enquiries”.
 */
const Count = ({ count, words, onPress, testID }: CountProps) => (
  <PressArea
    accessibilityLabel={`${count ?? ''} ${words}`.trim()}
    onPress={onPress}
    style={styles.count}
    testID={testID}
  >
    {count !== undefined && <BaseText look={styles.number}>{count}</BaseText>}
    <RoleText kind="note" style={styles.words} tone="quiet">
      {words}
    </RoleText>
    <ChevronRight color={ROLES.light.accent} size={16} />
  </PressArea>
);

/** Who has asked about a listing, and whom it would suit. */
export const ListingLeadsSummary = ({
  myLeadsCount,
  matchingBuyerLeadsCount,
  isRent,
  navigateToLeadsPage,
  navigateToMatchingLeadsPage,
  handleNavigateToPackageScreen,
}: ListingLeadsSummaryProps) => (
  <View>
    <View style={styles.row}>
      <Count
        count={myLeadsCount}
        onPress={navigateToLeadsPage}
        testID="listingEnquiries"
        words={ENQUIRIES_COUNTED(myLeadsCount ?? 0)}
      />
      {matchingBuyerLeadsCount > 0 && (
        <Count
          count={matchingBuyerLeadsCount}
          onPress={navigateToMatchingLeadsPage}
          testID="listingMatching"
          words={MATCHING_SEEKERS(matchingBuyerLeadsCount, isRent)}
        />
      )}
    </View>
    {handleNavigateToPackageScreen && (
      <PressArea onPress={handleNavigateToPackageScreen} style={styles.upgrade} testID="summaryUpgrade">
        <RoleText tone="accent">{LEAD_ASSURANCE_UPGRADE_NOW}</RoleText>
      </PressArea>
    )}
  </View>
);

/**
 * Each count may grow, so one that stands alone fills the row. Two that don't fit side by side
 * wrap onto separate lines.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  count: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 6,
    minHeight: 44,
  },
  number: { fontFamily: FONTS.appFontMedium, fontSize: 28, lineHeight: 32, color: ROLES.light.text },
  words: { flexShrink: 1 },
  upgrade: { minHeight: 40, alignItems: 'center', justifyContent: 'center' },
});
