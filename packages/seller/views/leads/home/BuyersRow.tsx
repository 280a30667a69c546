/*
 * Lays out a titled row of buyers that scrolls sideways, with a link to all of them if the caller
 * gives one. How a buyer looks is left to `renderBuyer`; the row itself handles the limit, the
 * spacing and what to show when there is nobody.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import type { ShownList } from '@tavreno/common/ui/lists/ShownList';
import { JumpingDotsLoader } from '@tavreno/common/ui/loaders/JumpingDotsLoader';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import type { LeadRecord } from '../LeadRecord';
import { leadIdOf } from '../ofListing/listingEnquiries';

/**
 * A list of seven shows its first five; the others can be reached only through `onViewAll`.
 */
const MOST = 5;

interface BuyersRowProps {
  title: string;
  buyers: ShownList<LeadRecord>;
  renderBuyer: (buyer: LeadRecord) => ReactNode;
  onTryAgain: () => void;
  /** Leads to all of them. */
  onViewAll?: () => void;
}

/** Some of those who would like a listing, side by side. */
export const BuyersRow = ({ title, buyers, renderBuyer, onTryAgain, onViewAll }: BuyersRowProps) => {
  // `items` is looked at before `state`. As long as there are buyers they stay on screen, even
  // while more are loading or after a later request has failed.
  const { items, state } = buyers;
  // Called only for an empty list. Nobody is said to fit only when the state is `complete`; any
  // state besides that and `failed` shows the loader, so an unfinished search is not mistaken for
  // an empty result.
  const renderWithout = () => {
    if (state === 'failed') return <TryAgain onPress={onTryAgain} text="Those who fit didn’t load" />;
    return state === 'complete' ? (
      <RoleText tone="quiet">Nobody fits right now. We keep looking.</RoleText>
    ) : (
      <JumpingDotsLoader dotColor={ROLES.light.accent} style={styles.loader} />
    );
  };
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <RoleText kind="heading" style={styles.title}>
          {title}
        </RoleText>
        {onViewAll && (
          <PressArea
            accessibilityRole="link"
            hitSlop={12}
            onPress={onViewAll}
            testID={SELLER_TEST_IDS.VIEW_ALL_BUTTON}
          >
            <RoleText tone="accent">{SELLER_CONSTANTS.POTENTIAL_LEAD_BUTTON_TEXT}</RoleText>
          </PressArea>
        )}
      </View>
      {items.length ? (
        <ScrollView
          contentContainerStyle={styles.row}
          horizontal
          showsHorizontalScrollIndicator={false}
          testID="buyersRow"
        >
          {items.slice(0, MOST).map((buyer) => (
            <View key={leadIdOf(buyer)} style={styles.buyer}>
              {renderBuyer(buyer)}
            </View>
          ))}
        </ScrollView>
      ) : (
        <View style={styles.without}>{renderWithout()}</View>
      )}
    </View>
  );
};

/**
 * The side space of the row is padding inside the scrolled content, not a margin around it. The
 * first card lines up with the title, yet cards can scroll right up to the edge of the screen.
 */
const styles = StyleSheet.create({
  section: { rowGap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 12, marginHorizontal: 16 },
  title: { flex: 1 },
  row: { columnGap: 12, paddingHorizontal: 16 },
  // All are as high as the highest.
  buyer: { borderRadius: 10, backgroundColor: ROLES.light.card },
  without: { marginHorizontal: 16 },
  loader: { height: 48 },
});
