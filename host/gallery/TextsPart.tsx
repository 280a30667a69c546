/*
 * Draws the app's text components with short texts and one long one, so that their sizes, weights
 * and wrapping can be compared. The scale examples are built from the tables that come with
 * SimpleText, and SimpleText and SimpleTextV2 share textTypes, so a type added there turns up in
 * both without a change here.
 */
import { AppText } from '@tavreno/common/ui/text/AppText';
import { ScaledText } from '@tavreno/common/ui/text/ScaledText';
import { SimpleText, fontType, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { SimpleTextV2 } from '@tavreno/common/ui/text/SimpleTextV2';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { Example, Examples } from './Examples';

/**
 * One AppText holds this to a single line with an ellipsis at its end; the other places set no
 * limit on lines, so there it shows how a text wraps.
 */
const LONG =
  'Three bedrooms near the lake, with a balcony to the east, covered parking and a garden that the whole society shares';
const inset = { marginHorizontal: 16, rowGap: 6 };

/**
 * In the mapped lists one value serves as React key, as the text to read and as the type or weight
 * to draw with, so the values within a table must differ from each other. The weights are all
 * drawn in the large type, which leaves the weight as the only thing that changes between them.
 */
export const TextsPart = () => (
  <Examples>
    <Example style={inset} title="AppText: the system's face, deaf to its font size">
      <AppText>Rent is due on the 5th</AppText>
      <AppText size={20} lineHeight={24} weight="bold">
        ₹ 24,500 a month
      </AppText>
      <AppText color={COLORS.purple} font={FONTS.appFontMedium} onPress={() => {}}>
        In the app’s face, to press
      </AppText>
      <AppText ellipsizeMode="tail" numberOfLines={1}>
        {LONG}
      </AppText>
    </Example>
    <Example style={inset} title="ScaledText: follows the system's font size">
      <ScaledText>Rent is due on the 5th</ScaledText>
      <ScaledText scaled>Its size follows the window too</ScaledText>
      <ScaledText>{LONG}</ScaledText>
    </Example>
    <Example style={inset} title="SimpleText: the type scale">
      {Object.values(textTypes).map((type) => (
        <SimpleText key={type} text={type} type={type} />
      ))}
      {Object.values(fontType).map((weight) => (
        <SimpleText key={weight} fontType={weight} text={weight} type={textTypes.large} />
      ))}
      <SimpleText text={LONG} type={textTypes.regular} />
    </Example>
    <Example style={inset} title="SimpleTextV2: the suite's, scaled">
      {Object.values(textTypes).map((type) => (
        <SimpleTextV2 key={type} text={type} type={type} />
      ))}
    </Example>
  </Examples>
);
