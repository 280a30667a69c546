/*
 * Shows an owner's bought packages as a card with one row per order. Mounting the card fetches the
 * paid packages, and the selector then feeds the rows from the store. Each row derives its dates
 * from the package, picks a status from them and lists the details that have a value.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { getPckgDateInfo, getSliceInfoData } from '../packageDates';
import { getAddOnWithPckgName } from '../packageTitles';
import { OwnerOrderReviewSelectors } from './ownerOrderReview';
import { fetchOwnerPaidPackages, type PaidPackage } from './ownerPackageActions';

const { MY_ORDERS, ORDER_ACTIVE, ORDER_ENDED, ORDER_UNUSED } = SELLER_CONSTANTS;

/**
 * Both conditions must hold: a paid profile alone doesn't make an owner, nor the other way round.
 */
export const isPayingOwner = (state: SellerState): boolean =>
  UserSelectors.getIsOwner(state) && UserSelectors.getIsPaidProfile(state);

const OrderRow = ({ item }: { item: PaidPackage }) => {
  const { isActive, pckStartDate, pckEndDate } = getPckgDateInfo(item);
  // Counts only when the package isn't active. With an end date it has ended; without one, as when
  // endDate comes as null, it hasn't been used yet.
  const ended = pckEndDate ? ORDER_ENDED : ORDER_UNUSED;
  return (
    <View style={styles.order}>
      <View style={styles.row}>
        <RoleText kind="heading" style={styles.name}>
          {getAddOnWithPckgName({ item })}
        </RoleText>
        <RoleText kind="note" tone={isActive ? 'success' : 'quiet'}>
          {isActive ? ORDER_ACTIVE : ended}
        </RoleText>
      </View>
      {getSliceInfoData(item.validity, pckStartDate, pckEndDate).map(
        ({ header, value }) =>
          value &&
          // Nobody knows for how many.
          value !== ' days' && (
            <View key={header} style={styles.row}>
              <RoleText tone="quiet">{header}</RoleText>
              <RoleText>{value}</RoleText>
            </View>
          ),
      )}
    </View>
  );
};

/** What an owner has bought, on their profile. */
export const MyOrdersCard = () => {
  const dispatch = useSellerDispatch();
  const orders = useSellerSelector(OwnerOrderReviewSelectors.getMyOrderPaidPackages);
  // The void keeps the dispatch result from being returned, which React would otherwise take for a
  // cleanup function.
  useEffect(() => void dispatch(fetchOwnerPaidPackages()), [dispatch]);
  // With no orders, also before the first answer arrives, this yields false and React draws
  // nothing, so no empty card with a bare title appears.
  return (
    orders.length > 0 && (
      <Card testID="myOrdersCard" title={MY_ORDERS}>
        {orders.map((item, index) => (
          <OrderRow item={item} key={index} />
        ))}
      </Card>
    )
  );
};

const styles = StyleSheet.create({
  order: { rowGap: 6, paddingVertical: 12, borderTopWidth: 1, borderTopColor: ROLES.light.line },
  row: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 12 },
  name: { flex: 1 },
});
