/*
 * Shows the shared buttons in their variants on one gallery page, with a counter at the top that
 * tells whether a press got through. Nearly all the buttons share one `press` handler, so a
 * disabled, loading or debounced one can be tried by watching the number. The typed buttons come
 * from the table of presets, the others are written out by hand.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { BackButton } from '@tavreno/common/ui/buttons/BackButton';
import { ScaleAnimate } from '@tavreno/common/ui/buttons/ScaleAnimate';
import { SectionCard } from '@tavreno/common/ui/sections/SectionCard';
import { TypedButton } from '@tavreno/common/ui/buttons/TypedButton';
import { TYPED_BUTTON_PRESETS } from '@tavreno/common/ui/buttons/TYPED_BUTTON_PRESETS';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { AppText } from '@tavreno/common/ui/text/AppText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Example, Examples } from './Examples';

/**
 * Longer than a usual title, to show what a button does when its words don't fit; one section's
 * title makes it longer still.
 */
const LONG = 'Pay the rent of this month and of the next one';
/**
 * `Object.keys` is typed as plain strings, so the cast is what lets `type` accept them. A preset
 * that is added to the table turns up here by itself.
 */
const presets = Object.keys(TYPED_BUTTON_PRESETS) as (keyof typeof TYPED_BUTTON_PRESETS)[];

/**
 * Google and Facebook get no children, so what they show is up to `TypedButton`; the other presets
 * show their own name. The drop-down has no `onPress` and therefore leaves the counter alone.
 */
export const ButtonsPart = () => {
  // Shared by the whole page and kept while it is mounted; it starts from 0 when the page is
  // opened anew.
  const [presses, setPresses] = useState(0);
  // Counts from the latest value, not from the one of the render that made this function. Two
  // presses before the next render add 2, and a button that holds on to an older `press` still
  // counts rightly.
  const press = (): void => setPresses((count) => count + 1);
  return (
    <Examples>
      <Example style={styles.inset} title="How often a button was pressed">
        <AppText>{presses}</AppText>
      </Example>
      <Example style={styles.inset} title="ActionButton">
        <ActionButton onPress={press} title="Pay rent" />
        <ActionButton onPress={press} secondTitle="in three parts" title="Pay rent" />
        <ActionButton onPress={press} title={LONG} />
        <ActionButton isFetching onPress={press} title="Pay rent" />
        <ActionButton isLoader onPress={press} title="Pay rent" />
        <ActionButton disabled disabledWithOpacity onPress={press} title="Disabled" />
        <ActionButton buttonType="OUTLINE" onPress={press} title="Outlined" />
        <ActionButton
          buttonType="OUTLINE"
          onPress={press}
          outlineBtnColor="#e33076"
          title="Outlined in pink"
        />
        <ActionButton onPress={press} showDot showTag title="With a tag and a dot" />
        <ActionButton
          leftIcon={COMMON_ICONS.whiteShareIcon}
          onPress={press}
          rightIcon={COMMON_ICONS.closeWhite}
          showLeftIcon
          showRightIcon
          title={LONG}
        />
        <ActionButton buttonType="TEXT" onPress={press} title="A bare text" />
      </Example>
      <Example raised style={[styles.inset, styles.row]} title="Icons, and a list to choose from">
        <ActionButton buttonType="ICON" onPress={press} />
        <ActionButton buttonType="ICON" icon={COMMON_ICONS.forwardArrow} onPress={press} title="Go on" />
        <BackButton iconImage={COMMON_ICONS.close} onPress={press} />
        <ActionButton buttonType="DROP_DOWN" containerStyle={styles.dropDown} title="Sort by" />
      </Example>
      <Example style={styles.inset} title="AppButton: the suite's">
        <AppButton onPress={press} title="Pay rent" />
        <AppButton buttonType="OUTLINE" onPress={press} title="Outlined" />
        <AppButton debounceTime={1000} fontWeight="bold" onPress={press} title="Once a second" />
      </Example>
      <Example title="TypedButton">
        {presets.map((type) => (
          <TypedButton key={type} onPress={press} type={type}>
            {type === 'google' || type === 'facebook' ? undefined : type}
          </TypedButton>
        ))}
        <TypedButton onPress={press} type="primary">
          {LONG}
        </TypedButton>
      </Example>
      <Example title="SectionCard">
        <SectionCard title="Property details">
          <AppText style={styles.inset}>Three bedrooms near the lake</AppText>
        </SectionCard>
        <SectionCard hasNewStyle title={`${LONG}, and of every month that comes after it`}>
          <AppText style={styles.inset}>Three bedrooms near the lake</AppText>
        </SectionCard>
      </Example>
      <Example style={styles.inset} title="ScaleAnimate">
        <ScaleAnimate onPress={press}>
          <View style={styles.card}>
            <AppText>Press me</AppText>
          </View>
        </ScaleAnimate>
      </Example>
    </Examples>
  );
};

/**
 * `inset` spaces the buttons of a column by `rowGap`. The example with the icons puts `row` after
 * it, which turns the direction and keeps the side margins.
 */
const styles = StyleSheet.create({
  inset: { marginHorizontal: 16, rowGap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  dropDown: { width: 120 },
  card: { padding: 24, borderRadius: 10, backgroundColor: COLORS.white },
});
