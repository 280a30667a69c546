/*
 * Shows up to three of the payer's latest rent payments as a row of cards that scrolls sideways,
 * ending in a tile that leads to all of them. Each time the screen gets the focus it dispatches a
 * fetch, and what it draws comes from the store through a selector. With no payment in the store,
 * a single row with the way to the full list takes the place of the cards. A card opens the same
 * `MTP_SCREEN` as the tile, but with the id of its order.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { useCallback } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { getHumanReadableDate } from '@tavreno/common/shared/dates/formatDate';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../shared/useSuiteNavigation';
import { getCardIcon } from './getCardIcon';
import { MTPActions } from './MTPActions';
import { MTPSelectors } from './MTPSelectors';
import { getTitleObj } from './statusTitles';
import { idOfTransaction } from './transactionLists';
import type { TransactionRecord } from './transactionRecord';
import { transactionStrings } from './transactionStrings';
import { getDisplayAmount } from './transactionTexts';

/**
 * Both the number of payments asked for and the number shown, so the two change together.
 */
const MOST = 3;

interface LatestTransactionItemProps {
  item: TransactionRecord;
  onPress: () => void;
}

const LatestTransactionItem = ({ item, onPress }: LatestTransactionItemProps) => {
  const { inset, quiet } = useRoles();
  const { orderType, rentTypeId, amount, landlordName, createdAt } = item.order;
  // The status gives both the words of the top line and their colour, which is laid over the text
  // style.
  const { title, color } = getTitleObj(item);
  return (
    <PressArea onPress={onPress} style={[styles.card, { backgroundColor: inset }]} testID="latestTransaction">
      <View style={styles.row}>
        <KitImage resizeMode="contain" source={getCardIcon(orderType, rentTypeId)} style={styles.icon} />
        <RoleText numberOfLines={1} style={[styles.fill, styles.strong, { color }]}>
          {title}
        </RoleText>
        <ArrowRight color={quiet} size={16} />
      </View>
      <RoleText kind="heading">{getDisplayAmount(amount, orderType)}</RoleText>
      <RoleText numberOfLines={1} tone="quiet">
        {`${getHumanReadableDate(createdAt)} • ${landlordName}`}
      </RoleText>
    </PressArea>
  );
};

const SeeAllTile = ({ onPress }: { onPress: () => void }) => {
  const { inset, text } = useRoles();
  return (
    <PressArea onPress={onPress} style={styles.all} testID="seeAllTransactions">
      <View style={[styles.circle, { backgroundColor: inset }]}>
        <ArrowRight color={text} size={20} />
      </View>
      <RoleText kind="note">{otherServicesStrings.seeAll}</RoleText>
    </PressArea>
  );
};

/** Stands alone while no payment is known: there may be some, and other things that were bought. */
const SeeAllRow = ({ onPress }: { onPress: () => void }) => {
  // Shares its test id with `SeeAllTile`. `LastRentTransactions` draws one or the other, so the id
  // stays unique within it.
  const { text } = useRoles();
  return (
    <PressArea onPress={onPress} style={[styles.row, styles.alone]} testID="seeAllTransactions">
      <RoleText style={styles.fill}>{transactionStrings.seeAll}</RoleText>
      <ArrowRight color={text} size={18} />
    </PressArea>
  );
};

/** The payer's latest payments, and the way to all of them. */
export const LastRentTransactions = () => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  // The default covers a list that is still undefined; the page then shows the single row.
  const { data = [] } = useSuiteSelector(MTPSelectors.getRentTransactionOnly);
  // The store groups payments by day. This joins the days in the order they come, without sorting:
  // with two payments on the first day and four on the next, it takes both of the first and one of
  // the second.
  const latest = data.flatMap((day) => day.data).slice(0, MOST);
  // `useCallback` keeps the function the same between renders. A new one each time would run the
  // effect, and so the fetch, again on every render while the screen has the focus. `void` drops
  // what `dispatch` returns, because an effect may return only a cleanup function or nothing.
  useFocusEffect(
    useCallback(
      () => void dispatch(MTPActions.fetchTransactions(0, MOST, orderTypes.TAVRENO_RENT)),
      [dispatch],
    ),
  );
  const seeAll = (): void => navigation.navigate('MTP_SCREEN');
  // Comes after all the hooks, which must run in the same order on every render, whether or not
  // there are payments.
  if (!latest.length) return <SeeAllRow onPress={seeAll} />;
  return (
    <View style={styles.latest} testID="lastRentTransactions">
      <RoleText tone="quiet">{`Last ${latest.length} transactions`}</RoleText>
      <FlatList
        ListFooterComponent={<SeeAllTile onPress={seeAll} />}
        contentContainerStyle={styles.list}
        data={latest}
        horizontal
        keyExtractor={(record) => String(idOfTransaction(record))}
        renderItem={({ item }) => (
          <LatestTransactionItem
            item={item}
            onPress={() => navigation.navigate('MTP_SCREEN', { orderId: item.order.id })}
          />
        )}
        showsHorizontalScrollIndicator={false}
      />
    </View>
  );
};

/**
 * A card is 80 narrower than the window, so on one 360 wide it takes 280 and leaves room for part
 * of what follows. The width is worked out once, when the module loads. The radius of `circle` is
 * half its side, which makes it round; change them together.
 */
const styles = StyleSheet.create({
  latest: { gap: 10, paddingVertical: 16 },
  list: { gap: 12 },
  card: { width: WINDOW_WIDTH - 80, gap: 6, padding: 14, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  alone: { minHeight: 48 },
  icon: { width: 26, height: 26 },
  fill: { flex: 1 },
  strong: FONTS.getFontStyle('500'),
  all: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 12 },
  circle: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center', borderRadius: 25 },
});
