/*
 * Shows a seller the open reports on one listing and puts a way to answer under each kind.
 * useReportsOf asks for the counts and reads them from the store; the component turns them into a
 * loader, a retry notice, a closing button or one box per kind, and renderAnswer picks what goes
 * at the foot of a box. Answers given in the sheet are dispatched, and it redraws from the store,
 * so nothing is taken off the list by hand. Editing and deleting go through close instead and
 * start once the sheet is gone.
 */
import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { ListingActionName, ListingTarget } from '../actions/ListingAction';
import { useListingActions } from '../actions/useListingActions';
import { ListingCardButtons } from '../cards/ListingCardButtons';
import { NotReachableReport } from './NotReachableReport';
import { fetchSellerReports, resolveSoldOutReports } from './reportActions';
import { ReportedListingRow } from './ReportedListingRow';
import { NOT_CONTACTABLE, SOLD_OUT, textsOfKind } from './reportKinds';
import { SellerReportsSelectors } from './sellerReports';

interface ListingReportsProps {
  target: ListingTarget;
  /** Takes the sheet or the box away in which they are shown. What follows begins once it is gone. */
  close: (whenGone?: () => void) => void;
}

/** A change elsewhere may ask for another listing’s reports meanwhile: then these are asked for again. */
const useReportsOf = (id: number) => {
  const dispatch = useSellerDispatch();
  const { reports, reportsOf, fetching } = useSellerSelector(SellerReportsSelectors.getSellerReports);
  // Makes the first run of the effect ask even if the store already holds this listing's counts,
  // which may be left from an earlier opening.
  const isAsked = useRef(false);
  // The store names the listing by a string, so a numeric id such as 12 has to become '12' before
  // the strict comparison can match.
  const isOwn = reportsOf === String(id);
  const load = (): void => void dispatch(fetchSellerReports({ propertyId: id }));
  useEffect(() => {
    // With isOwn among the dependencies the effect runs again once the store turns to another
    // listing; isOwn is then false and a new request goes out. When the store comes back to this
    // id, the run ends here, which keeps the effect from asking in a circle.
    if (isOwn && isAsked.current) return;
    isAsked.current = true;
    dispatch(fetchSellerReports({ propertyId: id }));
  }, [dispatch, id, isOwn]);
  // Counts of another listing pass for loading, so they are never drawn under this one's title.
  return { reports, load, isLoading: !isOwn || fetching };
};

/** What people have reported of a listing, and how the seller can answer it. */
export const ListingReports = ({ target, close }: ListingReportsProps) => {
  const { listing, service, isCommercial } = target;
  const dispatch = useSellerDispatch();
  const { reports, load, isLoading } = useReportsOf(listing.id);
  const actions = useListingActions(target, ['delete', 'edit']);
  /** Their pages take the place of the sheet. */
  const leaveFor = (name: ListingActionName) =>
    actions
      .filter((action) => action.name === name)
      .map(({ run, ...action }) => ({ ...action, run: () => close(run) }));

  // Unknown kinds fall to the edit button, as do wrong price, photos or location. If
  // useListingActions offers no action of the wanted name, leaveFor gives an empty list and that
  // button is simply absent.
  const renderAnswer = (kind: string) => {
    if (kind === NOT_CONTACTABLE) return <NotReachableReport target={target} />;
    if (kind !== SOLD_OUT) return <ListingCardButtons actions={leaveFor('edit')} />;
    const isStillThere = {
      name: 'stillAvailable',
      title: SELLER_CONSTANTS.STILL_AVAILABLE,
      // Runs without close: the sheet stays open, so the seller can go on to the next kind.
      run: () => void dispatch(resolveSoldOutReports({ service, propertyId: listing.id, isCommercial })),
    };
    return <ListingCardButtons actions={[isStillThere, ...leaveFor('delete')]} />;
  };

  const renderReports = () => {
    if (isLoading)
      return (
        <Loading style={styles.loading}>
          <ActivityIndicator color={ROLES.light.accent} />
        </Loading>
      );
    if (!reports) return <TryAgain onPress={load} text={SELLER_CONSTANTS.REPORTS_MISSING} />;
    // A kind may come with a count of zero, and it gets no box: { sold_out: 1, wrong_price: 0 }
    // leaves sold_out alone.
    const kinds = Object.entries(reports).filter(([, count]) => count > 0);
    // Loaded but empty differs from missing counts above: here there is nothing to retry. The
    // button wraps close in a function so that the press event isn't handed over as whenGone.
    if (!kinds.length)
      return (
        <>
          <RoleText style={styles.centred}>{SELLER_CONSTANTS.NO_REPORTS_LEFT}</RoleText>
          <PrimaryButton onPress={() => close()} testID="reportsDone" title={SELLER_CONSTANTS.DONE} />
        </>
      );
    return kinds.map(([kind, count]) => {
      const { title, text } = textsOfKind(kind);
      return (
        <View key={kind} style={styles.kind} testID={`report-${kind}`}>
          <View style={styles.heading}>
            <RoleText accessibilityRole="header" kind="button" style={styles.title}>
              {title}
            </RoleText>
            <RoleText kind="note" style={styles.count}>
              {SELLER_CONSTANTS.REPORTS_OF_KIND(count)}
            </RoleText>
          </View>
          <RoleText kind="note" tone="quiet">
            {text}
          </RoleText>
          {renderAnswer(kind)}
        </View>
      );
    });
  };

  return (
    <View style={styles.reports}>
      <RoleText kind="heading" style={styles.centred}>
        {SELLER_CONSTANTS.REPORTS_HEADER}
      </RoleText>
      <ReportedListingRow target={target} />
      {renderReports()}
    </View>
  );
};

const styles = StyleSheet.create({
  reports: { rowGap: 16 },
  centred: { textAlign: 'center' },
  loading: { padding: 32 },
  kind: { rowGap: 8, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: ROLES.light.line },
  heading: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  title: { flex: 1 },
  count: { color: ROLES.light.danger },
});
