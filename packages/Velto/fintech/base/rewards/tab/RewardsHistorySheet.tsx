/*
 * Lists past rewards under the years they belong to, in a sheet three quarters of the window high.
 * The years come from the store as sections, are flattened into rows for PagedListView, and each
 * year's first row also draws its title. The sheet sends a request only when the user tries again,
 * so whoever opens it must have asked for the history first. Reward fields are read through
 * fieldsOf, textOf and numberOf, as the entries have no fixed type.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getHumanReadableDate } from '@tavreno/common/shared/dates/formatDate';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { fieldsOf, numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { PagedListView } from '@tavreno/common/ui/lists/PagedListView';
import { rowsOfSections, wholeList } from '@tavreno/common/ui/lists/ShownList';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { RewardActions } from '../RewardActions';
import { isExpired, isRedeemed } from '../rewardCards';
import { RewardsSelectors } from '../RewardsSelectors';

/** What each kind of reward is called. */
const NAMES: Readonly<Record<string, string>> = {
  COIN: 'Coins',
  SUBSCRIPTION: 'Subscription',
  SCRATCH_CARD: 'Cashback card',
  REFERRAL: 'A friend has paid',
  CASHBACK: 'Cashback',
  WALLET: 'Wallet',
  DISCOUNT: 'Discount',
  MILESTONE: 'Milestone',
  RU_COUPON: 'Coupon',
};

/**
 * Only expired and redeemed rewards get a word. Any other status gives an empty string, which the
 * row then drops.
 */
const stateOf = (status: string): string => {
  if (isExpired(status)) return 'Expired';
  return isRedeemed(status) ? otherServicesStrings.redeemed : '';
};

/**
 * A time that is neither a number nor a string gives an empty string and never reaches the
 * formatter.
 */
const dayOf = (time: unknown): string =>
  typeof time === 'number' || typeof time === 'string' ? getHumanReadableDate(time) : '';

const RewardRow = ({ entry }: { entry: AnswerFields }) => {
  const { line } = useRoles();
  // The four named fields are taken out, and the rest stays in reward for the amounts below.
  const { rewardType, rentType, createdAt, rewardStatus, ...reward } = fieldsOf(entry.reward);
  // An amount of 0 falls through to the discount: amount 0 with discount 50 shows 50. If both are
  // 0, the row has no figure.
  const amount = numberOf(reward.amount) || numberOf(reward.discount);
  // A kind that NAMES does not list still gets a row, under the general name.
  const name = NAMES[textOf(rewardType)] ?? 'Reward';
  // Empty parts are filtered out before joining, so a row with a date but no state has no
  // separator left hanging at its end.
  return (
    <View style={[styles.row, { borderColor: line }]}>
      <View style={styles.texts}>
        <RoleText>{textOf(rentType) ? `${name} · ${textOf(rentType)}` : name}</RoleText>
        <RoleText kind="note" tone="quiet">
          {[dayOf(createdAt), stateOf(textOf(rewardStatus))].filter(Boolean).join('  ·  ')}
        </RoleText>
      </View>
      {amount > 0 && (
        <RoleText accessibilityRole="text" kind="heading">
          {`${SYMBOLS.RUPEE_SYMBOL}${numberWithCommas(amount)}`}
        </RoleText>
      )}
    </View>
  );
};

/** All rewards by their years. */
export const RewardsHistorySheet = () => {
  const dispatch = useDispatch();
  const years = useSuiteSelector(RewardsSelectors.getRewardsHistory);
  const isLoading = useSuiteSelector(({ rewards }) => rewards.loaders.rewardsHistory);
  // An empty list of years is still an answer and counts as 'here', which leads to the empty
  // notice. No years at all means 'failed', but only when no request is running, because loading
  // is tested first below.
  const known = years ? 'here' : 'failed';
  // Rows are identified by their index, as none of their own fields is relied on to be unique. The
  // rows keep no state, so a shifted index does no harm.
  return (
    <View style={[styles.sheet, { height: 0.75 * getHeight() }]} testID="rewards_history">
      <RoleText kind="title">{otherServicesStrings.rewardHistory}</RoleText>
      <PagedListView
        contentContainerStyle={styles.list}
        empty={<Notice text="What you win with your payments is listed here." title="No rewards yet" />}
        failureText="Your rewards didn’t load"
        idOf={(_row, index) => index}
        list={wholeList(rowsOfSections(years ?? []), isLoading ? 'loading' : known)}
        onTryAgain={() => dispatch(RewardActions.fetchRewardsHistory())}
        renderItem={({ item, place, title }) => (
          <>
            {place === 0 && (
              <RoleText kind="note" style={styles.year} tone="quiet">
                {title}
              </RoleText>
            )}
            <RewardRow entry={item} />
          </>
        )}
      />
    </View>
  );
};

/**
 * The year's margin sits on its title and not on the rows, so only the first row of a year is set
 * apart.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 24, paddingTop: 28 },
  list: { paddingBottom: 32 },
  year: { marginTop: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, borderBottomWidth: 1 },
  texts: { flex: 1, gap: 2 },
});
