/*
 * Draws one calculator as a card to press, wholly from an entry of CALCULATORS_LIST and without
 * state of its own. A press leaves through the native bridge, because the calculators live in
 * another bundle that this one's navigation can't reach. Sizes follow the window, so the card and
 * its texts shrink together.
 */
import { StyleSheet, View } from 'react-native';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { moderateScale, scale } from '@tavreno/common/ui/theme/wholeScaling';
import { FINTECH_BASE_IMAGES } from '../../shared/FINTECH_BASE_IMAGES';
import { VELTO_IMAGES } from '../../shared/VELTO_IMAGES';
import type { Calculator } from './CALCULATORS_LIST';

export const CalculatorCard = ({ cardData }: { cardData: Calculator }) => {
  // The image is used as a key of VELTO_IMAGES. The list is declared 'as const', so its names are
  // literal types and a misspelt one fails to compile.
  const { id, name, title, subtitle, image, screenName } = cardData;
  // The first entry sends calculatorType 'emiCalculator'. In the list id and screenName are equal,
  // but it is screenName that chooses the calculator; id serves as test id and list key.
  const open = (): void =>
    NewBridgeModule.sendNavigationEvent({
      action: 'navigateToCalculator',
      params: { calculatorType: screenName },
    });
  // The label gives the full title, since the texts on the card split it into a name and the word
  // beneath.
  return (
    <PressArea
      accessibilityLabel={title}
      activeOpacity={0.8}
      debounceTime={500}
      onPress={open}
      style={styles.card}
      testID={id}
    >
      <View style={styles.texts}>
        <BaseText look={styles.name} numberOfLines={1}>
          {name}
        </BaseText>
        <BaseText look={styles.word}>{PHRASES.CALCULATOR}</BaseText>
        <BaseText look={styles.subtitle} numberOfLines={2}>
          {subtitle}
        </BaseText>
      </View>
      <View style={styles.foot}>
        <KitImage resizeMode="contain" source={VELTO_IMAGES[image]} style={styles.picture} />
        <View style={styles.button}>
          <KitImage source={FINTECH_BASE_IMAGES.forwardArrow} style={styles.arrow} />
        </View>
      </View>
    </PressArea>
  );
};

/** On a small phone it shrinks as the card does, or its longest word would be cut. */
const headline = {
  fontSize: Math.min(scale(19), moderateScale(19)),
  lineHeight: Math.min(scale(23), moderateScale(23)),
  color: VELTO_COLORS.black2,
};

/**
 * Two cards share what the window leaves after scale(80): at a width of 360, with scale(80) equal
 * to 80, each is 140 wide. Picture and button are absolutely placed in the foot, so they may
 * overlap and never push the texts. The button comes later in the tree and so lies on top.
 */
const styles = StyleSheet.create({
  card: {
    width: (WINDOW_WIDTH - scale(80)) / 2,
    height: scale(180),
    justifyContent: 'space-between',
    borderRadius: 16,
    backgroundColor: VELTO_COLORS.white,
    boxShadow: '0px 2px 10px rgba(36, 16, 92, 0.12)',
  },
  texts: { paddingTop: scale(12), paddingHorizontal: scale(12) },
  name: { ...headline, fontFamily: FONTS.appFontMedium },
  word: { ...headline, fontFamily: FONTS.appFont },
  subtitle: {
    marginTop: 4,
    fontFamily: FONTS.appFont,
    fontSize: moderateScale(11),
    lineHeight: moderateScale(14),
    color: VELTO_COLORS.grey5,
  },
  foot: { height: scale(76) },
  picture: { position: 'absolute', left: 0, bottom: 0, width: scale(104), height: scale(74) },
  button: {
    position: 'absolute',
    right: scale(10),
    bottom: scale(10),
    width: scale(28),
    height: scale(28),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(14),
    backgroundColor: VELTO_COLORS.white,
    boxShadow: '0px 1px 6px rgba(36, 16, 92, 0.2)',
  },
  arrow: { width: scale(16), height: scale(16) },
});
