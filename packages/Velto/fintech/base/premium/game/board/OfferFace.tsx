/*
 * Draws the front of a card: a tag, a picture, a title with a short text, and a foot for whatever
 * the caller adds. Whether the card is rare is decided by the caller, and that chooses the
 * colours, the tag and the picture together. An ordinary card gets an icon by its offer type. It
 * holds no state, and its size comes from the same constants as the other cards.
 */
import type { LucideIcon } from 'lucide-react-native';
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Clover from 'lucide-react-native/icons/clover';
import Coffee from 'lucide-react-native/icons/coffee';
import Wallet from 'lucide-react-native/icons/wallet';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { PREMIUM_PLAN_IMAGES } from '../../kit/PREMIUM_PLAN_IMAGES';
import { DISCOUNT_TYPE, type GameCard } from '../../state/buyerTypes';
import { CARD_HEIGHT, CARD_WIDTH } from '../cardPlaces';
import { GAMIFICATION_COLORS } from '../GAMIFICATION_COLORS';
import { gamificationString as strings } from '../gameStrings';

/**
 * An offer type is a plain string here and needn't be one of these keys. The undefined in the type
 * makes the compiler insist on a fallback where the icon is looked up.
 */
const ICONS: Readonly<Record<string, LucideIcon | undefined>> = {
  [DISCOUNT_TYPE.PERCENT_DISCOUNT]: BadgePercent,
  [DISCOUNT_TYPE.CASHBACK_DISCOUNT]: Wallet,
  [DISCOUNT_TYPE.PACKAGE_DISCOUNT]: CalendarDays,
  [DISCOUNT_TYPE.GAME_RELAX]: Coffee,
};

const OfferIcon = ({ offerType = '' }: { offerType?: string }) => {
  // A missing or unknown type gets the clover, so a new kind of offer still shows a picture.
  const Icon = ICONS[offerType] ?? Clover;
  return <Icon color={VELTO_COLORS.orange_light76} size={48} strokeWidth={1.5} />;
};

/**
 * Any field of the card may be missing too. Its title or text is then blank, and the frame keeps
 * its size.
 */
interface OfferFaceProps {
  /** Nothing, when the card has no offer. */
  card?: Partial<GameCard>;
  /**
   * Changes the gradient and the border, writes the tag, and puts a gem where the icon would be.
   * The offer type then makes no difference to the picture.
   */
  isRare?: boolean;
  /** At its lower edge. */
  children?: ReactNode;
}

/** A card from the front, with what it gives. */
export const OfferFace = ({ card, isRare = false, children }: OfferFaceProps) => (
  <Gradient
    colors={isRare ? GAMIFICATION_COLORS.RARE_FACE : GAMIFICATION_COLORS.FACE}
    style={[styles.card, isRare && styles.rare]}
  >
    <BaseText look={styles.tag}>{isRare ? strings.RARE_CARD : ''}</BaseText>
    {isRare ? (
      <KitImage resizeMode="contain" source={PREMIUM_PLAN_IMAGES.gem} style={styles.picture} />
    ) : (
      <OfferIcon offerType={card?.offerType} />
    )}
    <View style={styles.texts}>
      <BaseText look={styles.title}>{card?.title}</BaseText>
      <BaseText look={styles.text} numberOfLines={3}>
        {card?.subTitle}
      </BaseText>
    </View>
    <View style={styles.foot}>{children}</View>
  </Gradient>
);

/**
 * The height is fixed and the four parts are spread over it, which is why the text is cut after
 * three lines. The tag is rendered even when it has no words, and the foot keeps its 24 without
 * children, so the parts between them don't move when a link comes or goes.
 */
const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: VELTO_COLORS.dark_slate_blue,
    borderRadius: 16,
    overflow: 'hidden',
  },
  rare: { borderColor: VELTO_COLORS.orange_light76 },
  tag: { ...Titles.t12_500, fontSize: 10, color: VELTO_COLORS.orange_light76 },
  picture: { width: 56, height: 56 },
  texts: { alignItems: 'center', gap: 6 },
  title: { ...Titles.t16_500, color: COLORS.white, textAlign: 'center' },
  text: { ...SubTitles.s12_400, color: Generic.white70, textAlign: 'center' },
  foot: { minHeight: 24, justifyContent: 'flex-end' },
});
