/*
 * Puts the dark design's buttons, pills, prices, texts and surfaces on one dark page. The button
 * rows are built from the theme codes, while most other examples are fixed props with one long
 * text to show how they wrap. Two small components hold state: one counts presses in a shared
 * value, the other opens and closes a dialog. The remaining press handlers do nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { BackgroundWrapper } from '@tavreno/common/ui/surfaces/BackgroundWrapper';
import { ButtonSkeleton } from '@tavreno/common/ui/dark/ButtonSkeleton';
import { DialogBox } from '@tavreno/common/ui/dark/DialogBox';
import { GradientView } from '@tavreno/common/ui/surfaces/GradientView';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { HightImpactBackground } from '@tavreno/common/ui/dark/HightImpactBackground';
import { LowImpactBtn } from '@tavreno/common/ui/dark/LowImpactBtn';
import { MediumImpactBtn } from '@tavreno/common/ui/dark/MediumImpactBtn';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { Pill } from '@tavreno/common/ui/dark/Pill';
import { PriceText } from '@tavreno/common/ui/dark/PriceText';
import { ReText } from '@tavreno/common/ui/text/ReText';
import { Shimmer } from '@tavreno/common/ui/dark/Shimmer';
import { StarRating } from '@tavreno/common/ui/dark/StarRating';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import type { ThemeCode } from '@tavreno/common/ui/theme/tokens/THEME_CODE';
import { THEME_CODE } from '@tavreno/common/ui/theme/tokens/THEME_CODE';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { Example, Examples } from './Examples';

/**
 * Object.keys gives plain strings, hence the cast. A code added to THEME_CODE appears in the three
 * rows of buttons without further change.
 */
const themes = Object.keys(THEME_CODE) as ThemeCode[];
/**
 * Used both as the gradient of the ring and as the border of the wrapper, so the two can be
 * compared.
 */
const RAINBOW = ['#627af9', '#ee5097', '#ffc979'];
/**
 * The HighlightedText example looks for '₹ 1,200' and 'partner card' in this sentence. Keep both
 * phrases when it is reworded, or they will have nothing to match.
 */
const LONG = 'Save up to ₹ 1,200 a year on the convenience fee when you pay your rent with a partner card';

/**
 * The colour comes after the spread, so it wins over one that the typography token may bring.
 */
const white = { ...Titles.t14_500, color: Generic.white100 };

/**
 * The skeleton takes its background and its content as two separate slots, so the themed
 * background can lie behind a title that is centred on its own. The height comes from the style
 * given to the skeleton.
 */
const HighImpact = ({ theme, title }: { theme: ThemeCode; title: string }) => (
  <ButtonSkeleton onPress={() => {}} style={styles.high}>
    <ButtonSkeleton.BgContent>
      <HightImpactBackground theme={theme} />
    </ButtonSkeleton.BgContent>
    <ButtonSkeleton.Content style={styles.centred}>
      <BoxedText look={white}>{title}</BoxedText>
    </ButtonSkeleton.Content>
  </ButtonSkeleton>
);

/**
 * The text lives in a shared value and not in React state, so a press doesn't render this
 * component again; ReText has to pick the change up by itself.
 */
const Counter = () => {
  const text = useSharedValue('0 presses');
  // The count is read back out of the text: parseInt stops at the space, so '4 presses' gives 4
  // and '5 presses' is written. The text must go on starting with its number, as anything else
  // would turn it into NaN.
  const press = (): void => text.set(`${Number.parseInt(text.get(), 10) + 1} presses`);
  return (
    <>
      <LowImpactBtn onPress={press} title="Press" underline small />
      <ReText style={white} text={text} />
    </>
  );
};

/**
 * The window stays mounted and is shown through its visible prop. The window and the box inside it
 * share one close function, so either way of closing ends in the same state.
 */
const Dialog = () => {
  const [isOpen, setOpen] = useState(false);
  const close = (): void => setOpen(false);
  return (
    <>
      <LowImpactBtn onPress={() => setOpen(true)} title="Open" />
      <ModalWindow onClose={close} visible={isOpen}>
        <DialogBox
          onCloseModal={close}
          title="Terms and conditions"
          view={<BaseText look={[white, styles.dialogText]}>{LONG}</BaseText>}
        />
      </ModalWindow>
    </>
  );
};

/**
 * The medium row puts undefined before the themes to show the button without one. That entry needs
 * the key 'none', since React takes an undefined key as no key at all. In the BackgroundWrapper
 * example the inner radius is the outer one less the border, 16 - 2 = 14, which keeps the two
 * curves parallel.
 */
export const DarkKitPart = () => (
  <Examples dark>
    <Example style={styles.list} title="Buttons of high, medium and low impact">
      {themes.map((theme) => (
        <HighImpact key={theme} theme={theme} title={`Pay with ${theme}`} />
      ))}
      <View style={styles.line}>
        {[undefined, ...themes].map((theme) => (
          <MediumImpactBtn key={theme ?? 'none'} theme={theme} title={theme ?? 'No theme'} />
        ))}
      </View>
      <View style={styles.line}>
        {themes.map((theme) => (
          <LowImpactBtn key={theme} theme={theme} title={theme} />
        ))}
      </View>
    </Example>
    <Example style={styles.row} title="A text that the UI thread writes">
      <Counter />
    </Example>
    <Example style={styles.row} title="Pill">
      <Pill label="3% fee" />
      <Pill image={COMMON_ICONS.svCoinImg} label="120 coins" onPress={() => {}} />
      <Pill bold={false} isDashedBorder label={LONG} />
    </Example>
    <Example style={styles.row} title="PriceText">
      <PriceText value="24,500" />
      <PriceText color={Generic.white60} cut type="s14_400" value="26,000" />
    </Example>
    <Example style={styles.list} title="HighlightedText">
      <HighlightedText
        highlightStyle={{ color: Generic.warning }}
        onHighlightedTextPress={() => {}}
        style={white}
        text={LONG}
        wordsToHighlight={['₹ 1,200', 'partner card']}
      />
    </Example>
    <Example style={styles.row} title="StarRating">
      <StarRating rating={3.5} />
    </Example>
    <Example style={styles.list} title="Shimmer">
      <Shimmer style={styles.shimmer} />
    </Example>
    <Example style={styles.list} title="GradientView and BackgroundWrapper">
      <GradientView gradientProps={{ colors: RAINBOW }} style={styles.ring}>
        <BaseText look={white}>{LONG}</BaseText>
      </GradientView>
      <BackgroundWrapper
        borderColors={RAINBOW}
        borderStyles={{ borderRadius: 16, borderWidth: 2 }}
        contentGradientColors={['#2b2b45', '#222222']}
        contentStyle={{ padding: 16, borderRadius: 14 }}
      >
        <BaseText look={white}>On a gradient</BaseText>
      </BackgroundWrapper>
    </Example>
    <Example style={styles.row} title="DialogBox">
      <Dialog />
    </Example>
  </Examples>
);

/**
 * The difference between line and row is the side margin: a line sits inside a list, which already
 * has 16 at its sides, while a row stands directly in an example and brings its own.
 */
const styles = StyleSheet.create({
  list: { marginHorizontal: 16, rowGap: 16 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16, marginHorizontal: 16 },
  high: { height: 48 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  shimmer: { height: 60, backgroundColor: Generic.bgNotSelected },
  dialogText: { margin: 16 },
  ring: { borderWidth: 2, borderRadius: 16, padding: 10 },
});
