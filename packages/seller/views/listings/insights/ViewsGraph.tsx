/*
 * Shows a listing's daily views as a chart with a legend, or else a spinner, an offer to try again
 * or a note that nobody has looked yet. The choice is made from the views and the loading state in
 * the store, and its checks depend on their order. This component doesn't ask for the views by
 * itself: it does so only when the offer to try again is pressed.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getGraphInsightData } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { ListingExtraSelectors } from '../extras/listingExtras';
import { fetchListingImpression } from '../listingActions';
import { GraphGradientBackground } from './gradientBackgrounds';
import { parseDataSet, parseFreeGraphData } from './insightGraph';
import { LINE_COLORS, ViewsChart } from './ViewsChart';

interface ViewsGraphProps {
  listingId: number;
  isRent: boolean;
  /** A listing without a package is compared with those that have one. */
  isPaid: boolean;
}

const { VIEW_AFTER_PACKAGE, VIEWS_ON_YOUR_PROPERTY } = SELLER_CONSTANTS;

const LegendEntry = ({ color, name }: { color: string; name: string }) => (
  <View style={styles.entry}>
    <View style={[styles.mark, { backgroundColor: color }]} />
    <RoleText kind="note">{name}</RoleText>
  </View>
);

/** The views of the last days. */
export const ViewsGraph = ({ listingId, isRent, isPaid }: ViewsGraphProps) => {
  const dispatch = useSellerDispatch();
  const views = useSellerSelector((state) => ListingExtraSelectors.getListingImpression(state, listingId));
  const isLoading = useSellerSelector(ListingExtraSelectors.getImpressionLoadingState);
  // What the chart's second line is made from. An empty value means that there is nothing to
  // compare with.
  const compared = useSellerSelector(getGraphInsightData);

  const renderContent = () => {
    // Views that are already there stay visible during another load, so the spinner is only for a
    // listing without any answer.
    if (!views && isLoading)
      return (
        <Loading style={styles.middle}>
          <ActivityIndicator color={COLORS.white} size="large" />
        </Loading>
      );
    // Reached when nothing is loading and still no views are there, for example because the
    // screen's timer has ended the wait. If an answer comes later, views is set and the chart
    // replaces this offer.
    if (!views)
      return (
        <TryAgain
          onPress={() => dispatch(fetchListingImpression({ id: listingId }))}
          style={styles.notice}
          text="The views didn’t load"
        />
      );
    // An empty list is an answer, unlike a missing one, so trying again would be the wrong offer.
    // Returning here also means that the chart gets at least one view to draw from.
    if (!views.length)
      return (
        <RoleText style={styles.notice} tone="quiet">
          {`No ${isRent ? 'tenant' : 'buyer'} has seen your property yet. Please look again tomorrow.`}
        </RoleText>
      );
    // Parsed before the reference, which parseFreeGraphData builds from these points and the
    // comparison data.
    const own = parseDataSet(views);
    // Empty for a listing with a package or without comparison data. The chart then has one line
    // to draw, and the legend leaves out its second entry.
    const reference = isPaid || !compared.length ? [] : parseFreeGraphData(own, compared);
    return (
      <>
        <ViewsChart own={own} reference={reference} />
        <View style={styles.legend}>
          <LegendEntry color={LINE_COLORS.own} name={VIEWS_ON_YOUR_PROPERTY} />
          {reference.length > 0 && <LegendEntry color={LINE_COLORS.reference} name={VIEW_AFTER_PACKAGE} />}
        </View>
      </>
    );
  };

  return (
    <View style={styles.panel}>
      <GraphGradientBackground />
      <RoleText kind="heading" style={styles.title}>
        Day by day
      </RoleText>
      {renderContent()}
    </View>
  );
};

/**
 * The minimum height keeps the panel from shrinking to a few lines when it holds a notice, and
 * gives the spinner room to stand in the middle.
 */
const styles = StyleSheet.create({
  panel: { minHeight: 402, rowGap: 12, paddingVertical: 16 },
  title: { marginHorizontal: 16 },
  middle: { flex: 1, justifyContent: 'center' },
  notice: { margin: 16 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 8, marginHorizontal: 16 },
  entry: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  mark: { width: 16, height: 3, borderRadius: 2 },
});
