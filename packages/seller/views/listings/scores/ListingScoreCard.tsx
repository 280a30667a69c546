/*
 * Draws two score cards for the listing on show, one for completeness and one for visibility. Both
 * read the listing from the store and hand a score, a target and a closing text to `ScoreFrame`.
 * That measures its own width, draws the score and the bar if there is a score, and then lets
 * `Missing` page through what the owner can still do.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@tavreno/common/ui/lists/Carousel';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { PagerDots } from '../../shared/PagerDots';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { ListingTarget } from '../actions/ListingAction';
import { useListingActions } from '../actions/useListingActions';
import { getShownListing } from '../chosen/shownListing';
import { targetOf } from '../chosen/targetOf';
import { ListingScoreProgressBar } from './ListingScoreProgressBar';
import { ScoreCardCarouselItem } from './ScoreCardCarouselItem';
import {
  completenessOf,
  SCORE_TASKS,
  scoreLevelOf,
  scoreSuggestions,
  visibilityOf,
} from './scoreSuggestions';

const { LISTING_SCORE, LISTING_VISIBILITY, NOTHING_TO_ADD, PACKAGE_BRINGS_REST } = SELLER_CONSTANTS;
const source = SCREENS.SELLER_HOME_SCREEN;

interface ScoreFrameProps {
  title: string;
  target: ListingTarget;
  /** In per cent. Not every listing has one. */
  score: number | undefined;
  /** Where its owner can do nothing more by themselves. */
  allDone: string;
}

/**
 * Only actions that are offered for this target right now can become suggestions. Each gain is
 * capped by what the score leaves open: at 95, a gain of 20 is shown as 5. Without a score,
 * `scoreSuggestions` counts from 0 and shows the full gains.
 */
const Missing = ({ target, score, allDone, width }: Omit<ScoreFrameProps, 'title'> & { width: number }) => {
  const [page, setPage] = useState(0);
  const offered = useListingActions(target, SCORE_TASKS).map(({ name }) => name);
  // Hidden suggestions come back too, so they have to go before the carousel and the dots count
  // their pages. At a score of 100 nothing is left and the closing text stands instead.
  const items = scoreSuggestions(target.listing, offered, score).filter(({ isVisible }) => isVisible);
  if (!items.length) return <RoleText tone="quiet">{allDone}</RoleText>;
  return (
    <View>
      <Carousel
        data={items}
        onProgressChange={(_none, place) => setPage(Math.round(place))}
        renderItem={({ item }) => <ScoreCardCarouselItem item={item} source={source} target={target} />}
        width={width}
      />
      <PagerDots hideSingle currentIndex={Math.min(page, items.length - 1)} pageCount={items.length} />
    </View>
  );
};

const ScoreFrame = ({ title, target, score, allDone }: ScoreFrameProps) => {
  // Stays 0 until the first layout. The carousel needs a width in numbers, so `Missing` is mounted
  // only after that.
  const [width, setWidth] = useState(0);
  // Without a score this gives the lowest level, but it is not seen: the text and the bar that use
  // it are left out then.
  const { color, text } = scoreLevelOf(score ?? 0);
  return (
    <Card
      extra={
        score !== undefined && (
          <RoleText style={[styles.level, { color }]}>{`${Math.round(score)}% · ${text}`}</RoleText>
        )
      }
      style={styles.card}
      title={title}
    >
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.content}>
        {score !== undefined && (
          <ListingScoreProgressBar color={color} progress={score / 100} source={source} style={{ width }} />
        )}
        {width > 0 && <Missing allDone={allDone} score={score} target={target} width={width} />}
      </View>
    </Card>
  );
};

/** How complete the listing in front is, and what it lacks. */
export const ListingScoreCard = () => {
  // The key below holds the service as well as the id, because one listing can stand under two
  // services. Another choice mounts a new frame, which puts the carousel back on its first page.
  const listing = useSellerSelector(getShownListing);
  return (
    listing && (
      <ScoreFrame
        key={`${listing.id}_${listing.serviceKey}`}
        allDone={NOTHING_TO_ADD}
        score={completenessOf(listing)}
        target={targetOf(listing)}
        title={LISTING_SCORE}
      />
    )
  );
};

/** How many see the listing in front without a package, and what would bring more. */
export const VisibilityScoreCard = () => {
  // `visibilityOf` gives a number with or without photos, so this card has a bar in either case.
  const listing = useSellerSelector(getShownListing);
  return (
    listing && (
      <ScoreFrame
        key={`${listing.id}_${listing.serviceKey}`}
        allDone={PACKAGE_BRINGS_REST}
        score={visibilityOf(listing)}
        target={targetOf(listing)}
        title={LISTING_VISIBILITY}
      />
    )
  );
};

const styles = StyleSheet.create({
  card: { marginHorizontal: 16 },
  content: { rowGap: 12 },
  level: { fontFamily: FONTS.appFontMedium },
});
