/*
 * Draws a strip on a gradient with a text and, at its end, a button, a know-more link or nothing.
 * btnText decides what takes the press: with it only the inner button calls onPress, without it
 * the whole ribbon does. look chooses the gradient alone, so texts and actions are up to the
 * caller.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { MaybePressArea } from '@tavreno/common/ui/buttons/MaybePressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { LinearGradientView } from '@tavreno/common/ui/surfaces/LinearGradientView';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { PackageLook } from '../../packages/listingPackage';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { accent, card, text, tint } = ROLES.light;
const {
  light_yellow: gold,
  lightOrange5: sand,
  lightOrange4: peach,
  greenEA: mint,
  paleBlue: sky,
} = VELTO_COLORS;

/**
 * The colours of each gradient in order; two equal ones, as in waiting, give an even ground. The
 * keys are also the values that look accepts, so a new look starts with an entry here. satisfies
 * checks the entries without widening those keys to string.
 */
const GROUNDS = {
  basic: [sky, tint],
  premium: [gold, sand],
  assist: [tint, VELTO_COLORS.lightPink3],
  renewal: [peach, sand],
  trial: [tint, sky],
  waiting: [mint, mint],
  unpaid: [peach, peach],
} as const satisfies Record<PackageLook | string, readonly string[]>;

interface PackageRibbonProps {
  look: keyof typeof GROUNDS;
  /** Stands out before the other text. */
  primaryText?: string;
  /**
   * Runs on from primaryText within the same text, so both wrap as one paragraph.
   */
  secText: string;
  /**
   * Counts only when no button is drawn. It does not affect the press: set to false, the ribbon
   * still answers to onPress.
   */
  showKnowMoreText?: boolean;
  /** Of a button at the end. Without it the ribbon itself is pressed. */
  btnText?: string;
  /**
   * The button needs this as well as btnText. With btnText alone the know-more branch is used
   * instead, and nothing reacts to a press.
   */
  onPress?: () => void;
}

/** Above a listing: what its owner has bought for it, or could buy. */
export const PackageRibbon = ({
  look,
  primaryText = '',
  secText,
  showKnowMoreText = true,
  btnText,
  onPress,
}: PackageRibbonProps) => (
  <LinearGradientView colors={GROUNDS[look]} vertical={false}>
    <MaybePressArea onPress={btnText ? undefined : onPress} style={styles.ribbon} testID="packageRibbon">
      <BaseText look={styles.text}>
        {primaryText !== '' && <BaseText look={styles.name}>{primaryText} </BaseText>}
        {secText}
      </BaseText>
      {btnText && onPress ? (
        <MaybePressArea hitSlop={8} onPress={onPress} style={styles.button} testID="ribbonButton">
          <BaseText look={styles.buttonText}>{btnText}</BaseText>
        </MaybePressArea>
      ) : (
        showKnowMoreText && (
          <View style={styles.more}>
            <BaseText look={[styles.name, styles.moreText]}>{SELLER_CONSTANTS.KNOW_MORE}</BaseText>
            <ChevronRight color={accent} size={14} />
          </View>
        )
      )}
    </MaybePressArea>
  </LinearGradientView>
);

/**
 * flex: 1 gives the text all the width that the button or link leaves, which pushes these to the
 * end. minHeight, not height, lets the ribbon grow when the text wraps.
 */
const styles = StyleSheet.create({
  ribbon: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    minHeight: 32,
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
  text: { ...TEXT_STYLES.note, flex: 1, color: text },
  name: { fontFamily: FONTS.appFontMedium },
  more: { flexDirection: 'row', alignItems: 'center' },
  moreText: { ...TEXT_STYLES.note, color: accent },
  button: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, backgroundColor: accent },
  buttonText: { ...TEXT_STYLES.note, fontFamily: FONTS.appFontMedium, color: card },
});
