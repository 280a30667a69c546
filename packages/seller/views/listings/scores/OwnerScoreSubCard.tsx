/*
 * Draws one page of the owner's score card: a heading with a badge, the gain in visibility, and a
 * link for a task that is still open. The task arrives ready made, and the component keeps no
 * state of its own. A press hands the task's key, the target and the listing store to
 * `followNudge`, which reports the event and opens the way.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ChartNoAxesCombined from 'lucide-react-native/icons/chart-no-axes-combined';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_TEST_IDS } from '../../shared/SELLER_TEST_IDS';
import { EC } from '../../shared/sellerEvents';
import type { ListingTarget } from '../actions/ListingAction';
import { useListingStore } from '../actions/useListingStore';
import { followNudge } from './followNudge';
import type { OwnerScoreTask } from './ownerScoreTasks';

const { COMPLETED, COUNT_TEXT, PENDING, VISIBILITY } = SELLER_CONSTANTS;

/** One thing that makes a listing more visible: whether it is done, what it brings, and the way to it. */
export const OwnerScoreSubCard = ({ item, target }: { item: OwnerScoreTask; target: ListingTarget }) => {
  const store = useListingStore();
  // `isVisible` means that the task is still to be done, not that the card is shown. It picks the
  // pending or the completed badge and decides whether there is a link, so a finished task keeps
  // its card but can't be pressed.
  const { key, heading, subHeading, isVisible, count, bottomText } = item;
  return (
    <View style={styles.card} testID={`ownerScore_${key}`}>
      <View style={styles.row}>
        <RoleText style={styles.heading}>{heading}</RoleText>
        <RoleText kind="note" style={styles.badge} tone={isVisible ? 'danger' : 'success'}>
          {isVisible ? PENDING : COMPLETED}
        </RoleText>
      </View>
      <RoleText kind="note" tone="quiet">
        {subHeading}
      </RoleText>
      <View style={styles.line} />
      <View style={styles.row}>
        <RoleText kind="note" tone="quiet">
          {VISIBILITY}
        </RoleText>
        <RoleText style={styles.medium} tone="success">
          {COUNT_TEXT(`${count}% `)}
        </RoleText>
        <ChartNoAxesCombined color={ROLES.light.success} size={16} />
      </View>
      <View style={styles.foot} testID={SELLER_TEST_IDS.SCORE_CARD_BUTTON}>
        {isVisible && (
          <PressArea
            onPress={() =>
              followNudge(key, target, store, [EC.SCORE_CARD, { screen: SCREENS.OWNER_DASHBOARD }])
            }
            style={styles.button}
          >
            <RoleText style={styles.medium} tone="accent">
              {bottomText}
            </RoleText>
            <ArrowRight color={ROLES.light.accent} size={16} />
          </PressArea>
        )}
      </View>
    </View>
  );
};

/**
 * `foot` is as high as `button`, at least 32, so a finished task without a link keeps the same
 * room at the bottom as an open one. The pages of the carousel then don't differ in height for
 * that reason.
 */
const styles = StyleSheet.create({
  card: { flex: 1, rowGap: 6, padding: 12, borderRadius: 8, backgroundColor: ROLES.light.inset },
  row: { flexDirection: 'row', alignItems: 'center' },
  heading: { flex: 1, fontFamily: FONTS.appFontMedium },
  badge: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 10, backgroundColor: ROLES.light.card },
  line: { height: 1, marginVertical: 4, backgroundColor: ROLES.light.line },
  medium: { fontFamily: FONTS.appFontMedium },
  foot: { minHeight: 32 },
  button: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    columnGap: 4,
    minHeight: 32,
  },
});
