/*
 * Lists cashback that has expired, with the lost sum beside the heading and a button for further
 * pages. On mount it asks for the sum and the first page separately, and both answers arrive
 * through the store. The rows decide whether the section shows at all; the sum only adds a figure
 * to the heading. Each further page is requested from the start position that the store holds.
 */
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getHumanReadableDate } from '@tavreno/common/shared/dates/formatDate';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { SYMBOLS } from '@tavreno/common/shared/strings/SYMBOLS';
import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { ScratchCardActions } from '../cards/ScratchCardActions';
import { ScratchCardSelectors } from '../cards/ScratchCardSelectors';

const rupees = (amount: number): string => `${SYMBOLS.RUPEE_SYMBOL}${numberWithCommas(amount)}`;

/** What was opened too late. */
export const ExpiredCashback = () => {
  const dispatch = useDispatch();
  const { line } = useRoles();
  const cards = useSuiteSelector(ScratchCardSelectors.getExpiredLateClaimedRewards);
  const isLoading = useSuiteSelector(ScratchCardSelectors.getExpiredLateClaimedRewardsLoader);
  // The position for the next request. It is compared with the total below: at start 10 of 25 the
  // button shows, and at 25 of 25 it is gone.
  const start = useSuiteSelector(ScratchCardSelectors.getExpiredLateClaimedRewardsStart);
  const total = useSuiteSelector(ScratchCardSelectors.getExpiredLateClaimedRewardsTotalCount);
  // The answer is read field by field through fieldsOf and numberOf instead of being relied on for
  // its shape. Only a result above 0 is shown, so the heading stands alone when nothing was lost.
  const lost = numberOf(fieldsOf(useSuiteSelector(ScratchCardSelectors.getExpiredSectionAmount)).amount);

  // Both requests go out once per mount. The list begins at 0 even if the store already holds a
  // later start from an earlier visit.
  useEffect(() => {
    dispatch(ScratchCardActions.fetchExpiredSectionAmount());
    dispatch(ScratchCardActions.fetchExpiredLateClaimedRewards({ start: 0 }));
  }, [dispatch]);

  // With no rows the whole section disappears, heading and sum included, and this is also the case
  // while the first page is loading. The return must stay below the hooks above it.
  if (!cards.length) return null;
  // During a request the spinner takes the button's place, so a second tap cannot ask for the same
  // start again.
  const renderMore = () =>
    isLoading ? (
      <Loading>
        <ActivityIndicator color={COLORS.white} />
      </Loading>
    ) : (
      <PressArea
        hitSlop={12}
        onPress={() => dispatch(ScratchCardActions.fetchExpiredLateClaimedRewards({ start }))}
        style={styles.more}
      >
        <RoleText tone="accent">Show more</RoleText>
      </PressArea>
    );
  // A row's date is expiredAt, or expirationDate when the first is null or undefined. With
  // neither, the date line is left out. A row without a rent type falls back to the general
  // cashback title.
  return (
    <View style={styles.section} testID="expired_cashback">
      <View style={styles.row}>
        <RoleText kind="heading" style={styles.texts}>
          {otherServicesStrings.cashbackExpired}
        </RoleText>
        {lost > 0 && <RoleText tone="quiet">{rupees(lost)}</RoleText>}
      </View>
      {cards.map(({ orderId, amount = 0, rentType, expiredAt, expirationDate }) => (
        <View key={orderId} style={[styles.row, styles.card, { borderColor: line }]}>
          <View style={styles.texts}>
            <RoleText>
              {rentType ? otherServicesStrings.rewardFor(rentType) : otherServicesStrings.cashbackWon}
            </RoleText>
            {(expiredAt ?? expirationDate) != null && (
              <RoleText kind="note" tone="quiet">
                {otherServicesStrings.expiredOn(getHumanReadableDate(expiredAt ?? expirationDate))}
              </RoleText>
            )}
          </View>
          <RoleText tone="quiet">{rupees(amount)}</RoleText>
        </View>
      ))}
      {start < total && renderMore()}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginTop: 36 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  card: { paddingVertical: 12, borderBottomWidth: 1 },
  texts: { flex: 1, gap: 2 },
  more: { alignSelf: 'center', marginTop: 16 },
});
