import { useEffect, useEffectEvent, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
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

/** Who has won the jackpot, by days. */
export const JackpotWinnersSheet = () => {
  const dispatch = useDispatch();
  const days = useSuiteSelector(RewardsSelectors.getJackpotWinners);
  const page = useSuiteSelector(RewardsSelectors.getJackpotPageNumber);
  const isLoading = useSuiteSelector(RewardsSelectors.getJackpotLoader);
  const hasMore = useSuiteSelector(
    (state) =>
      RewardsSelectors.getWinnerListCurrentCount(state) < RewardsSelectors.getWinnerListTotalCount(state),
  );
  /** The page that scrolling has asked for last. */
  const [asked, setAsked] = useState(page);
  const fetchPage = (wanted: number): void => {
    const request = { page: String(wanted), count: String(getJackpotWinnersApiCount()) };
    dispatch(RewardActions.fetchJackpotWinnerListReq(request));
  };
  const begin = useEffectEvent(() => {
    trackEvent(EC.POC_REWARDS_PAGE, EA.JACKPOT_WINNER_SEEN);
    if (!days.length) fetchPage(page);
  });
  useEffect(() => begin(), []);

  // The page that has come last is the one that is counted. One that failed waits for a press: the end of the list
  // is reached anew each time its foot changes.
  const hasFailed = hasMore && !isLoading && asked > page;
  const fetchNext = (): void => {
    setAsked(page + 1);
    fetchPage(page + 1);
  };
  const loadMore = (): void => {
    if (days.length && hasMore && !isLoading && !hasFailed) fetchNext();
  };

  const renderEnd = () => {
    if (hasFailed) return <TryAgain isLight onPress={fetchNext} text="More winners didn’t load" />;
    return isLoading ? (
      <View style={styles.loader}>
        <PaginationLoader />
      </View>
    ) : (
      <Line />
    );
  };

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
        <SectionList
          ItemSeparatorComponent={Line}
          ListEmptyComponent={
            isLoading ? null : (
              <Notice
                onPress={() => fetchPage(page)}
                text="They are listed here as soon as they are known."
                title="No winners to show"
              />
            )
          }
          ListFooterComponent={renderEnd()}
          bounces={false}
          keyExtractor={({ fullName }, index) => `${index} ${fullName}`}
          onEndReached={loadMore}
          onEndReachedThreshold={0.7}
          renderItem={({ item, index }) => (
            <View style={styles.row}>
              <KitImage source={getImage(index)} style={styles.face} />
              <SimpleText
                fontType="medium"
                style={styles.name}
                text={item.fullName}
                type={textTypes.regular}
              />
            </View>
          )}
          renderSectionHeader={({ section }) => (
            <SimpleText style={styles.day} text={section.title} type={textTypes.small} />
          )}
          sections={days
            .filter(({ data }) => data.length)
            .map(({ title, data }) => ({ title, data: [...data] }))}
          showsVerticalScrollIndicator={false}
          stickySectionHeadersEnabled={false}
          style={styles.list}
        />
      </View>
    </Gradient>
  );
};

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
