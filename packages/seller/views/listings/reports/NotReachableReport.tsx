/*
 * Lists the people who couldn't reach the seller and offers one button that answers them together.
 * On mount it asks for the leads of the listing, then follows the status of that request in the
 * store: a retry notice on error, a loader until success, the names after that. The button sends
 * one action per lead, and answerEpic in reportsEpics.ts posts them.
 */
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { formatDate } from '../../shared/sellerDates';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import type { ListingTarget } from '../actions/ListingAction';
import { ListingCardButtons } from '../cards/ListingCardButtons';
import { fetchSellerNotContactableReport, resolveSellerNotContactableReport } from './reportActions';
import { SellerReportsSelectors } from './sellerReports';

/** Who tried to call. The seller answers all of them at once. */
export const NotReachableReport = ({ target }: { target: ListingTarget }) => {
  const { service, isCommercial } = target;
  const { id: propertyId } = target.listing;
  const dispatch = useSellerDispatch();
  // The defaults cover a store that has no leads yet and no word on the number: the seller is then
  // asked whether the number is theirs.
  const {
    sellerNonContactableReports: leads = [],
    showStillYourNumberCTA: asksForNumber = true,
    requests,
  } = useSellerSelector(SellerReportsSelectors.getSellerReports);
  const phone = useSellerSelector(UserSelectors.getUserPhoneNos);
  const load = (): void => void dispatch(fetchSellerNotContactableReport({ propertyId, service }));
  // Depends on the id and the service, not on target, so a parent passing a new object for the
  // same listing sets off no new request.
  useEffect(() => {
    dispatch(fetchSellerNotContactableReport({ propertyId, service }));
  }, [dispatch, propertyId, service]);

  const status = requests?.leads.status;
  if (status === 'error') return <TryAgain onPress={load} text={SELLER_CONSTANTS.REPORTS_MISSING} />;
  // Takes in a request that hasn't begun as well, when requests is still undefined; otherwise an
  // empty list would flash up first.
  if (status !== 'success')
    return (
      <Loading style={styles.loading}>
        <ActivityIndicator color={ROLES.light.accent} />
      </Loading>
    );
  const answer = {
    name: asksForNumber ? 'stillYourNumber' : 'canBeReached',
    title: asksForNumber ? SELLER_CONSTANTS.STILL_YOUR_NUMBER : SELLER_CONSTANTS.CAN_BE_REACHED,
    // The service resolves a report by the person who made it, so three leads mean three actions.
    // They differ in profileUUID, which gives them different keys in answerEpic and lets them run
    // side by side.
    run: () => {
      for (const { profile_uuid: profileUUID } of leads)
        dispatch(resolveSellerNotContactableReport({ propertyId, service, isCommercial, profileUUID }));
    },
  };
  // The question about the number needs a phone to show and is left out when that is an empty
  // string. Without leads there is nobody to answer, so the button goes too.
  return (
    <>
      {leads.map(({ profile_uuid: id, name, reported_at: time }) => (
        <View key={id} style={styles.lead}>
          <RoleText style={styles.name}>{name || SELLER_CONSTANTS.SOMEBODY}</RoleText>
          <RoleText kind="note" tone="quiet">
            {time ? formatDate(time, false, true) : ''}
          </RoleText>
        </View>
      ))}
      {asksForNumber && phone !== '' && (
        <RoleText>{SELLER_CONSTANTS.IS_IT_YOUR_NUMBER(String(phone))}</RoleText>
      )}
      <ListingCardButtons actions={leads.length ? [answer] : []} />
    </>
  );
};

const styles = StyleSheet.create({
  loading: { padding: 12 },
  lead: { flexDirection: 'row', columnGap: 8 },
  name: { flex: 1 },
});
