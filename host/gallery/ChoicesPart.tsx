/*
 * Shows the shared controls for choosing on one gallery page, with their state held here. Most
 * controls get their value from a state of `ChoicesPart` and hand the new one back through its
 * setter, so they move only if that round trip works. Several examples share a state on purpose of
 * comparison: what is chosen in one look shows in the other too. The feedback lists and the
 * disabled group have handlers that do nothing.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { FilterKey } from '@tavreno/common/domain/search/filterDefinitions';
import { Group } from '@tavreno/common/domain/search/filters/Group';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { CheckBox } from '@tavreno/common/ui/choices/CheckBox';
import { FeedbackOptionsList } from '@tavreno/common/ui/choices/FeedbackOptionsList';
import { RadioGroup } from '@tavreno/common/ui/choices/RadioGroup';
import { RangeSlider, type Span } from '@tavreno/common/ui/choices/RangeSlider';
import { RatingScale } from '@tavreno/common/ui/choices/RatingScale';
import { TagChip } from '@tavreno/common/ui/choices/TagChip';
import { ToggleSwitch } from '@tavreno/common/ui/choices/ToggleSwitch';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Example, Examples } from './Examples';

/**
 * The keys are the positions 0 to 3, and `radio` begins at 0, which is "Family".
 */
const radios = ['Family', 'Bachelors', 'Company lease', 'Anybody'].map((label, key) => ({ key, label }));
/**
 * One reason opens further options, one has a title long enough to wrap, and one asks for words.
 * The inner ids run from 10 to 12 and so stay clear of the outer 1 to 3.
 */
const reasons = [
  {
    id: 1,
    title: 'Too expensive',
    subOptions: ['Rent', 'Deposit', 'Brokerage'].map((title, index) => ({ id: 10 + index, title })),
  },
  { id: 2, title: 'I found a home elsewhere, with the help of a friend who lives in the same society' },
  { id: 3, title: 'Other', placeholder: 'Tell us more' },
];
/**
 * The keys are 0 and 1, so the `[1]` that both groups begin with means "Near a school".
 */
const WISHES = ['With a balcony', 'Near a school'].map((label, key) => ({ key, label }));
/**
 * In single units, while the labels divide by 100,000: the upper end reads as 500 lakh.
 */
const BUDGET = { min: 0, max: 50_000_000 };
/**
 * Names serve as React keys and as what a cross removes, so each has to be there once.
 */
const LOCALITIES = ['Baner', 'Aundh', 'Wakad'];

export const ChoicesPart = () => {
  // Both radio groups read and set this one.
  const [radio, setRadio] = useState(0);
  // `Group` may report nothing, one id or a list, and the wrapping and flattening make a list of
  // each: undefined becomes `[]`, 1 becomes `[1]`, and `[0, 1]` stays as it is.
  const [wishes, setWishes] = useState<readonly FilterKey[]>([1]);
  // Removing a chip filters into a new array, so the constant stays whole and the page has its
  // three chips again when it is next opened.
  const [localities, setLocalities] = useState(LOCALITIES);
  // One press area carries the role and the checked state for both boxes inside it; they merely
  // draw `isChecked`, one as a box and one as a radio.
  const [isChecked, setChecked] = useState(true);
  const [isOn, setOn] = useState(true);
  // One rating for two scales, of which one begins at 0 and the other at 1; the starting 7 lies
  // above both beginnings.
  const [rating, setRating] = useState(7);
  // Lower end first. The example's title is worked out from it at each render, so it begins as "50
  // to 150 lakh" and follows the slider.
  const [budget, setBudget] = useState<Span>([5_000_000, 15_000_000]);
  return (
    <Examples>
      <Example title="RadioGroup">
        <RadioGroup data={radios} onChange={setRadio} selectedId={radio} />
      </Example>
      <Example style={styles.pink} title="RadioGroup in the premium plan's colours">
        <RadioGroup data={radios} isDark onChange={setRadio} selectedId={radio} />
      </Example>
      <Example style={styles.inset} title="Group of switches, and one that is disabled">
        <Group
          iconPosition="after"
          mode="row"
          name="wishes"
          onChange={({ selectedIds }) => setWishes([selectedIds ?? []].flat() as FilterKey[])}
          selectedIds={wishes}
          type="switch"
          value={WISHES}
        />
        <Group disabled name="fixed" onChange={() => {}} selectedIds={[1]} value={WISHES} />
      </Example>
      <Example style={[styles.marks, styles.inset]} title="ToggleSwitch">
        <ToggleSwitch label="Notifications" onPress={setOn} switchOn={isOn} />
        <ToggleSwitch
          containerStyle={{ width: 60 }}
          label="Notifications, with words"
          onPress={setOn}
          showText
          switchOn={isOn}
        />
      </Example>
      <Example
        style={styles.inset}
        title={`RangeSlider: ${budget.map((end) => end / 100_000).join(' to ')} lakh`}
      >
        <RangeSlider
          display={(price) => `${price / 100_000} lakh`}
          name="budget"
          onChange={setBudget}
          range={BUDGET}
          value={budget}
        />
      </Example>
      <Example style={styles.dark} title="RatingScale">
        <RatingScale from={0} onChoose={setRating} rating={rating} />
      </Example>
      <Example style={styles.inset} title="RatingScale from 1, on a light ground">
        <RatingScale
          colour={COLORS.white}
          from={1}
          onChoose={setRating}
          rating={rating}
          textColour={COLORS.black2}
        />
      </Example>
      <Example title="FeedbackOptionsList">
        <FeedbackOptionsList data={reasons} onChange={() => {}} showCheckbox />
      </Example>
      <Example style={styles.dark} title="One choice, in the dark">
        <FeedbackOptionsList dark data={reasons} isSingleSelect onChange={() => {}} />
      </Example>
      <Example style={styles.dark} title="CheckBox">
        <PressArea
          accessibilityLabel="Remember the card"
          aria-checked={isChecked}
          onPress={() => setChecked(!isChecked)}
          role="checkbox"
          style={styles.marks}
        >
          <CheckBox isActive={isChecked} size={20} />
          <CheckBox isActive={isChecked} size={20} theme="fuchsia" type="radio" />
        </PressArea>
      </Example>
      <Example style={styles.row} title="TagChip: press the crosses">
        {localities.map((locality) => (
          <TagChip
            key={locality}
            label={locality}
            onIconPress={(gone) => setLocalities(localities.filter((name) => name !== gone))}
            value={locality}
          />
        ))}
        <TagChip color={COLORS.green} label="Verified" showIcon={false} />
        <TagChip filled={false} icon={COMMON_ICONS.tickIcon} iconPosition="start" label="Koregaon Park" />
      </Example>
      <Example style={styles.narrow} title="TagChip with a long label">
        <TagChip label="Rajarhat New Town, Action Area II, near the eco park" />
      </Example>
    </Examples>
  );
};

/**
 * `dark` lies behind the examples made for a dark ground, and `narrow` is there to leave the long
 * chip too little room. `marks` lays out both the switches and the inside of the checkbox's press
 * area.
 */
const styles = StyleSheet.create({
  pink: { padding: 16, backgroundColor: '#fdeef5' },
  dark: { padding: 16, backgroundColor: '#222222' },
  marks: { flexDirection: 'row', columnGap: 16 },
  inset: { marginHorizontal: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginHorizontal: 16 },
  narrow: { marginHorizontal: 16, width: 240 },
});
