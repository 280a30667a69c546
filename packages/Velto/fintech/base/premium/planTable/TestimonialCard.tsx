/*
 * Turns one loosely typed testimonial record into a card with stars, review, customer and, if
 * known, the manager and plan. Each text passes through textOf and the nested extraFields through
 * fieldsOf, so the layout works with plain strings. Parts without data are left out or replaced:
 * no photo gives a person icon, and no manager or plan drops the lower section. The quote mark is
 * laid over the card's upper edge from outside it.
 */
import Quote from 'lucide-react-native/icons/quote';
import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import { IMAGE_VERSIONS } from '@tavreno/common/shared/constants/layout';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { getImageUrlWithSize } from '@tavreno/common/shared/utilities/imageLinks';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { TestimonialStars } from '@tavreno/common/ui/sections/TestimonialStars';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Captions, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { strings } from '../kit/strings';
import { PraiseCard } from './PraiseCard';

/**
 * Both the upper limit of the stars and the count used when no rating was given.
 */
const MOST = 5;

/** A star that has begun counts. */
const starsOf = (ratings: unknown): number => {
  // Only null, undefined and an empty string count as not rated and get all five stars. They are
  // caught first because Number would turn null and the empty string into 0.
  const count = ratings == null || ratings === '' ? MOST : Number(ratings);
  // Rounds up and then keeps the result within 0 to 5: 3.1 gives 4, 7 gives 5 and -2 gives 0. Text
  // that isn't a number becomes NaN, which || 0 turns into no stars, as NaN would pass through min
  // and max.
  return Math.min(Math.max(Math.ceil(count) || 0, 0), MOST);
};

interface FactProps {
  caption: string;
  text: string;
  /**
   * Left out or empty, the text stands without an image, and no gap is kept for it.
   */
  icon?: string;
}

/**
 * A caption over one line of text. The chip is at most as wide as its parent and the text may
 * shrink, so a long name is cut off instead of widening the card.
 */
const Fact = ({ caption, text, icon }: FactProps) => (
  <View style={styles.chip}>
    <BaseText look={[styles.small, styles.pale]}>{caption}</BaseText>
    <View style={styles.row}>
      {icon ? <KitImage resizeMode="contain" source={icon} style={styles.icon} /> : null}
      <BaseText look={[styles.small, styles.shrinks]} numberOfLines={1}>
        {text}
      </BaseText>
    </View>
  </View>
);

/** What a customer says. */
export const TestimonialCard = ({ item }: { item: AnswerFields }) => {
  // These three fields sit one level deeper than the rest of the record.
  const { icon, rm_name, plan_name } = fieldsOf(item.extraFields);
  // Made into strings once, so the checks against an empty string below decide both on the single
  // chips and on the whole section with its dividing line.
  const [manager, plan] = [textOf(rm_name), textOf(plan_name)];
  // An empty link leads to the person icon, which sits in the same 29 by 29 circle, so the names
  // beside it don't move.
  const photo = getImageUrlWithSize(textOf(item.clientImage), IMAGE_VERSIONS.SMALL);
  return (
    <View>
      <PraiseCard>
        <TestimonialStars
          colour={Generic.warning}
          emptyColour="transparent"
          rating={starsOf(item.ratings)}
          size={scale(22)}
          style={styles.stars}
        />
        <BaseText look={styles.review}>{textOf(item.reviews)}</BaseText>
        <View style={styles.row}>
          <View style={styles.photo}>
            {photo ? (
              <KitImage source={photo} style={styles.picture} />
            ) : (
              <UserRound color={Generic.white60} size={18} />
            )}
          </View>
          <View style={styles.shrinks}>
            <BaseText look={styles.name} numberOfLines={1}>
              {textOf(item.name)}
            </BaseText>
            <BaseText look={[styles.small, styles.pale]} numberOfLines={1}>
              {textOf(item.city)}
            </BaseText>
          </View>
        </View>
        {(manager !== '' || plan !== '') && (
          <View style={styles.facts}>
            {manager !== '' && <Fact caption={strings.ASSISTED_RM} text={manager} />}
            {plan !== '' && (
              <Fact
                caption={strings.PLAN}
                icon={getImageUrlWithSize(textOf(icon), IMAGE_VERSIONS.SMALL)}
                text={plan}
              />
            )}
          </View>
        )}
      </PraiseCard>
      <Quote color={COLORS.royalPink} fill={COLORS.royalPink} size={36} style={styles.quote} />
    </View>
  );
};

/**
 * The review grows to fill spare height, which keeps the customer's row at the bottom of cards
 * made equally tall. The quote mark rises 16 above the card; the strip in SocialProofingTabs has
 * 32 of padding on top to hold it.
 */
const styles = StyleSheet.create({
  stars: { gap: 3 },
  review: { ...SubTitles.s12_400, flexGrow: 1, lineHeight: 17, color: COLORS.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinks: { flexShrink: 1 },
  photo: {
    width: 29,
    height: 29,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14.5,
    backgroundColor: Generic.white10,
    overflow: 'hidden',
  },
  picture: { width: 29, height: 29 },
  name: { ...Titles.t12_500, fontWeight: '600', color: COLORS.white },
  small: { ...Captions.c10_400, letterSpacing: 0, color: COLORS.white },
  pale: { opacity: 0.5 },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: Generic.white10,
  },
  chip: { maxWidth: '100%', gap: 3, padding: 8, borderRadius: 8, backgroundColor: Generic.white10 },
  icon: { width: 14, height: 14 },
  quote: { position: 'absolute', top: -16, right: 16 },
});
