/*
 * Shows the home's banners as pages with dots below, and above them, if asked, the link for
 * posting by WhatsApp. The carousel reports its progress, which is rounded to a page and kept
 * along with the key of the banner that was in front at the time.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@tavreno/common/ui/lists/Carousel';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { PostViaWhatsAppLink } from '../../accounts/owner/PostViaWhatsAppLink';
import { PagerDots } from '../../shared/PagerDots';
import { HomePart } from '../HomePart';
import type { HomeBanner } from '../HomeSection';

interface BannerCarouselProps {
  cards: readonly HomeBanner[];
  /** Above its corner: the way to post by a message. */
  showPostViaWA?: boolean;
}

const CARD_HEIGHT = scale(120);
/**
 * Several cards need room beneath them for the dots, which lie over the carousel's lower edge.
 */
const WITH_DOTS = scale(160);

/** What an owner is offered, page by page. */
export const BannerCarousel = ({ cards, showPostViaWA = false }: BannerCarouselProps) => {
  const front = cards[0]?.key;
  // The page counts only for the front it was swiped under. With page 2 kept for front a, a new
  // front b gives page 0 in the same render, without an effect to reset it. The carousel has the
  // front as its key, so it is built anew and agrees with the dots.
  const [swiped, setSwiped] = useState({ front, page: 0 });
  // With another one in front it begins anew.
  const page = swiped.front === front ? swiped.page : 0;
  // The link can stand without cards, so both must be missing before nothing is drawn.
  if (!cards.length && !showPostViaWA) return null;
  return (
    <View style={styles.carousel} testID="homeBanners">
      {showPostViaWA && (
        <View style={styles.link}>
          <PostViaWhatsAppLink />
        </View>
      )}
      {cards.length > 0 && (
        <Carousel
          // What comes late may belong to the front.
          key={front}
          data={cards}
          height={cards.length > 1 ? WITH_DOTS : CARD_HEIGHT}
          onProgressChange={(_none, at) => setSwiped({ front, page: Math.round(at) })}
          renderItem={({ item: { key, ...banner } }) => <HomePart {...banner} name={`banner ${key}`} />}
          style={styles.card}
        />
      )}
      <PagerDots
        currentIndex={Math.min(page, cards.length - 1)}
        hideSingle
        pageCount={cards.length}
        style={styles.dots}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  carousel: { marginTop: 16 },
  card: { paddingHorizontal: 16 },
  dots: { position: 'absolute', bottom: 10, alignSelf: 'center' },
  link: { alignItems: 'flex-end', marginBottom: 8, paddingHorizontal: 16 },
});
