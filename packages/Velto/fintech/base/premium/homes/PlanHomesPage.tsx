/*
 * Shows a titled, dark page with a list of homes, shared by the ViewAll pages, which pass their
 * own homes, wording and source. The homes and their state go through wholeList into
 * PagedListView, which draws each item as a PremiumPropertyCard. The page fetches nothing itself:
 * a caller that loads its list passes state and onTryAgain, while one that reads it from the store
 * leaves them out and counts as 'here'.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getPropertyKey, type ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { StatusBarView } from '@tavreno/common/ui/headers/StatusBarView';
import { HeaderBackButton } from '@tavreno/common/ui/images/HeaderBackButton';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { wholeList } from '@tavreno/common/ui/lists/ShownList';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { Headings } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { GRAD_COLORS, GRAD_COORDS } from '../dashboard/dashboardGradients';
import { PremiumPropertyCard } from './PremiumPropertyCard';

interface PlanHomesPageProps {
  title: string;
  /**
   * The list tells them apart by a key made with getPropertyKey from the type, the id and the
   * project listing fields, not from the id alone.
   */
  homes: readonly ListingHit[];
  /** Where its cards stand. */
  source: string;
  /** What it says without any home. */
  emptyText: string;
  /**
   * One switch for the whole list: the same value goes to every card.
   */
  isLocked?: boolean;
  /**
   * Handed on to each card beside isLocked. The curated page uses it to go back and scroll the
   * dashboard to the upgrades.
   */
  onUnlock?: () => void;
  /** Of a list that the page asks for itself. */
  state?: 'loading' | 'failed' | 'here';
  /**
   * Needed by a caller that can pass 'failed', since the default does nothing.
   */
  onTryAgain?: () => void;
}

/** All the homes of a kind that the dashboard shows some of. */
export const PlanHomesPage = ({
  title,
  homes,
  source,
  emptyText,
  isLocked,
  onUnlock,
  state = 'here',
  onTryAgain = () => {},
}: PlanHomesPageProps) => {
  const navigation = useSuiteNavigation();
  // The top inset plus 10 pads the page above its header, so an inset of 47 gives 57. The bottom
  // inset plus 10 goes inside the scrolled content instead, so homes may pass beneath the system’s
  // bar while the last card can still be scrolled clear of it.
  const { top, bottom } = useSafeAreaInsets();

  return (
    <DarkLook value>
      <Gradient
        colors={GRAD_COLORS.GRAD_3}
        end={GRAD_COORDS.COORD_18}
        start={GRAD_COORDS.COORD_17}
        style={[styles.page, { paddingTop: top + 10 }]}
      >
        <StatusBarView backgroundColor={COLORS.pansyPurple} barStyle="light-content" />
        <View style={styles.head}>
          <HeaderBackButton
            color={COLORS.white}
            onPress={() => backPress(navigation)}
            resourceID="tpHomesBack"
          />
          <BaseText accessibilityRole="header" look={styles.title}>
            {title}
          </BaseText>
        </View>
        <PagedListView
          contentContainerStyle={{ paddingBottom: 10 + bottom }}
          empty={<Notice text={emptyText} title="No homes yet" />}
          failureText="Your homes didn’t load"
          idOf={({ type, id, isProjectListing, projectListingId }) =>
            getPropertyKey(type, id, isProjectListing, projectListingId)
          }
          list={wholeList(homes, state)}
          onTryAgain={onTryAgain}
          renderItem={(item) => (
            <PremiumPropertyCard isLockCard={isLocked} item={item} onUnlock={onUnlock} source={source} />
          )}
          testID="tpHomes"
        />
      </Gradient>
    </DarkLook>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 20, paddingBottom: 16 },
  title: { ...Headings.h22_500, flex: 1, color: COLORS.white },
});
