/*
 * Draws one gift as a row: a picture as the ground, an icon on the left, and the texts with a
 * button or a "claimed" label on the right. The list of gifts uses it to offer a choice, and the
 * confirming sheet uses it to show what was chosen. The card itself does not know whether a claim
 * went through; it goes by the type it is given.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { TpThemeCta } from '../dashboard/kit/TpThemeCta';
import { GRADIENT_CONST } from '../kit/planGradients';
import type { SurpriseOffer } from '../state/buyerTypes';
import { GIFT_IMAGES } from './GIFT_IMAGES';
import { giftStrings as texts } from './giftStrings';

interface TpOfferCardProps {
  /**
   * Fields that are left out count as empty, and an empty icon or `subHeader` is not drawn.
   * `header` and `boldHeader` are joined without a space, so one of them has to bring it: "Save "
   * and "₹500" give "Save ₹500", with the second part highlighted.
   */
  item?: Partial<SurpriseOffer>;
  /** "2" for one that is claimed already. */
  type?: string;
  /**
   * Has no effect on a card of type "2", which has a label in place of the button.
   */
  onPress?: () => void;
  /**
   * In points. It falls back to 0, so the caller has to give it here or in `style`.
   */
  width?: number;
  /** It grows with its texts. */
  height?: number;
  /**
   * Comes last, so it wins over the width and the least height.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * Faint colours, so that the label does not look like something to press.
 */
const DIMMED = [VELTO_COLORS.neon_Carrot_02, VELTO_COLORS.royalPink_02];

/** No button any more: it only says so. */
const TpClaimedCta = () => (
  <Gradient
    colors={DIMMED}
    end={GRADIENT_CONST.XY_11}
    start={GRADIENT_CONST.XY_00}
    style={[styles.button, styles.claimed]}
  >
    <BoxedText look={styles.claimedText}>{texts.claimed}</BoxedText>
  </Gradient>
);

/** A gift that can be chosen. */
export const TpOfferCard = ({
  item: { icon = '', header = '', boldHeader = '', subHeader = '' } = {},
  type = '1',
  onPress = EMPTY_STATE.METHOD,
  width = 0,
  height = 0,
  style,
}: TpOfferCardProps) => (
  <View style={[styles.card, { width, minHeight: height }, style]}>
    <KitImage resizeMode="stretch" source={GIFT_IMAGES.giftOffer} style={styles.ground} />
    <View style={styles.iconArea}>
      {icon !== '' && <KitImage resizeMode="contain" source={icon} style={styles.icon} />}
    </View>
    <View style={styles.texts}>
      <HighlightedText
        highlightStyle={styles.bold}
        style={styles.title}
        text={header + boldHeader}
        wordsToHighlight={[boldHeader]}
      />
      {subHeader !== '' && <BaseText look={styles.text}>{subHeader}</BaseText>}
      {type === '2' ? (
        <TpClaimedCta />
      ) : (
        <TpThemeCta onPress={onPress} style={styles.button} testID="tpGiftClaim" title={texts.claimNow} />
      )}
    </View>
  </View>
);

/**
 * The icon area keeps its fifth of the width even without an icon, so the texts of cards in a list
 * line up. On a card 350 wide it is 70, which leaves 10 on each side of the icon, and the texts
 * get 280 less their padding of 12 on the right.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', overflow: 'hidden', borderRadius: 12 },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  iconArea: { width: '20%', alignItems: 'center', justifyContent: 'center' },
  icon: { width: 50, height: 45, borderRadius: 10 },
  texts: {
    flex: 1,
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingRight: 12,
  },
  title: { ...SubTitles.s12_400, fontSize: 13, lineHeight: 17, color: COLORS.white },
  bold: { ...Titles.t12_500, fontSize: 13, lineHeight: 17 },
  text: { ...SubTitles.s12_400, fontSize: 11, lineHeight: 15, marginTop: 4, color: Generic.white60 },
  button: { marginTop: 10 },
  claimed: { paddingHorizontal: 25, paddingVertical: 7, borderRadius: 8 },
  claimedText: { ...Titles.t12_500, color: 'rgba(255, 255, 255, 0.77)' },
});
