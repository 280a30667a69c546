/*
 * Lists the winners by day and loads further pages as the list is scrolled. The days, the page
 * number, the loader and the counts live in the store; only `asked`, the page that scrolling
 * wanted last, is kept here. Opening the sheet fetches only when the store has no days yet, so a
 * second opening shows what came before. A failed page is recognised by comparison: nothing is
 * loading, more is expected, and `asked` is still ahead of the store's page.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { PagedListView, type ScrollingListProps } from '@tavreno/common/ui/lists/PagedListView';
import { growingList, rowsOfSections } from '@tavreno/common/ui/lists/ShownList';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { getStaticWindowHt } from '@tavreno/common/ui/theme/dimensions';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getJackpotWinnersApiCount } from '../jackpotWinners';
import { RewardActions } from '../RewardActions';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';
import { EA, EC } from '../rewardsEvents';
import { RewardsSelectors } from '../RewardsSelectors';
import { getImage } from './jackpotLook';
import { PaginationLoader } from './PaginationLoader';

const Line = () => <View style={styles.line} />;

/**
 * Stands outside the sheet so that it is the same component at each render. Made inside, it would
 * be a new type every time, and React would mount the list anew and lose the scroll position. The
 * threshold asks for more when the end is within 0.7 of the list's visible length.
 */
const StillList = <Item,>(props: ScrollingListProps<Item>) => (
  <FlatList {...props} bounces={false} onEndReachedThreshold={0.7} showsVerticalScrollIndicator={false} />
);

/** Who has won the jackpot, by days. */
export const JackpotWinnersSheet = () => {
  const dispatch = useDispatch();
  const days = useSuiteSelector(RewardsSelectors.getJackpotWinners);
  const page = useSuiteSelector(RewardsSelectors.getJackpotPageNumber);
  const isLoading = useSuiteSelector(RewardsSelectors.getJackpotLoader);
  // With 20 of 45 winners there is more to fetch; at 45 of 45 paging ends, and 0 of 0 also means
  // no more.
  const hasMore = useSuiteSelector(
    (state) =>
      RewardsSelectors.getWinnerListCurrentCount(state) < RewardsSelectors.getWinnerListTotalCount(state),
  );
  /** The page that scrolling has asked for last. */
  const [asked, setAsked] = useState(page);
  // Leaves `asked` alone, so a first load that fails shows the empty notice and not the failure of
  // a further page. The request carries both numbers as strings.
  const fetchPage = (wanted: number): void => {
    const request = { page: String(wanted), count: String(getJackpotWinnersApiCount()) };
    dispatch(RewardActions.fetchJackpotWinnerListReq(request));
  };
  // The effect event reads the current `days` and `page` without making them dependencies. As
  // dependencies they would run the effect again with each page that comes, and track the view
  // again.
  const begin = useEffectEvent(() => {
    trackEvent(EC.POC_REWARDS_PAGE, EA.JACKPOT_WINNER_SEEN);
    if (!days.length) fetchPage(page);
  });
  useEffect(() => begin(), []);

  // The page that has come last is the one that is counted.
  const hasFailed = hasMore && !isLoading && asked > page;
  // Serves scrolling and trying again alike. If page 2 is stored and page 3 fails, `page` is still
  // 2, so the next try asks for 3 once more.
  const fetchNext = (): void => {
    setAsked(page + 1);
    fetchPage(page + 1);
  };
  // The index is part of each row's id, since the same full name can come twice and the ids in a
  // list must differ. The row at place 0 carries its day's title above it, and the others a thin
  // line.
  return (
    <Gradient colors={[COLORS.purple_96_1, COLORS.grey_34]} locations={[0, 0.15]} style={styles.frame}>
      <View style={[styles.content, { height: getStaticWindowHt() - 250 }]} testID="jackpot_winners">
        <SimpleText
          accessibilityRole="header"
          fontType="medium"
          style={styles.title}
          text={otherServicesStrings.jackpotWinners}
          type={textTypes.large}
        />
        <KitImage source={REWARDS_IMAGES.curveLine} style={styles.curve} />
        <View style={styles.list}>
          <PagedListView
            List={StillList}
            empty={
              <Notice
                onPress={() => fetchPage(page)}
                text="They are listed here as soon as they are known."
                title="No winners to show"
              />
            }
            failureText="More winners didn’t load"
            footer={<Line />}
            idOf={({ item }, index) => `${index} ${item.fullName}`}
            list={growingList(rowsOfSections(days), { isLoading, hasFailed, hasMore })}
            onMore={fetchNext}
            onTryAgain={fetchNext}
            renderItem={({ item, place, title }) => (
              <>
                {place === 0 ? (
                  <SimpleText style={styles.day} text={title} type={textTypes.small} />
                ) : (
                  <Line />
                )}
                <View style={styles.row}>
                  <KitImage source={getImage(place)} style={styles.face} />
                  <SimpleText
                    fontType="medium"
                    style={styles.name}
                    text={item.fullName}
                    type={textTypes.regular}
                  />
                </View>
              </>
            )}
            spinner={
              <View style={styles.loader}>
                <PaginationLoader />
              </View>
            }
          />
        </View>
      </View>
    </Gradient>
  );
};

/**
 * The content begins 90 below the frame's top, which leaves room for the header picture that
 * `openWinners` lays there. Its height is set outright, at the window's less 250, so the `flex: 1`
 * list has a bounded space to scroll in.
 */
const styles = StyleSheet.create({
  frame: { borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  content: { marginTop: 90, marginHorizontal: 10 },
  title: { color: COLORS.yellow_251, fontSize: 18, lineHeight: 21, textAlign: 'center' },
  curve: { alignSelf: 'center', width: 19, height: 15, marginTop: 20, marginBottom: 4, opacity: 0.3 },
  list: { flex: 1, marginHorizontal: 24 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 15, paddingHorizontal: 5 },
  face: { width: 32, height: 32, marginRight: 24 },
  name: { flex: 1, color: COLORS.white80 },
  day: { marginTop: 12, color: COLORS.white40 },
  line: { height: 1, backgroundColor: COLORS.grey_235_01 },
  loader: { marginBottom: 24 },
});
