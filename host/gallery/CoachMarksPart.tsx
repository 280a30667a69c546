/*
 * Shows two ways of explaining a control on the screen. `Explained` measures its own button and
 * places a single box by the result, whereas the coach marks are wrapped round their controls and
 * share names and texts from `MARKS`. `showAll` opens those again through `IntroBoxRef`, which is
 * why the names have to be the same in both places.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { CoachMark } from '@tavreno/common/ui/coachMarks/CoachMark';
import { CoachMarks } from '@tavreno/common/ui/coachMarks/CoachMarks';
import { IntroBoxModal } from '@tavreno/common/ui/coachMarks/IntroBoxModal';
import { IntroBoxRef } from '@tavreno/common/ui/coachMarks/IntroductionBoxProvider';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { Example, Examples } from './Examples';

/**
 * `showAll` goes through these from top to bottom, so their order here is the order in which they
 * are opened.
 */
const MARKS = {
  first: 'Your rent is due here. Tap to pay it with a credit card.',
  left: 'Cards that you have saved stand at the left.',
  right: 'Offers stand at the right. Each of them says until when it is valid, and what it takes to get it.',
  last: 'Everything that you have paid so far.',
};

const showAll = (): void => {
  // When no box is mounted, `getRef()` gives nothing and the press passes without effect.
  for (const [name, text] of Object.entries(MARKS))
    IntroBoxRef.getRef()?.open({
      name,
      content: <SimpleText style={styles.text} text={text} type={textTypes.regular} />,
      targetBoxViewStyle: styles.target,
    });
};

/**
 * Takes name and text from the same entry, so that a mark can't carry another's words; a misspelt
 * name doesn't compile.
 */
const mark = (name: keyof typeof MARKS) => ({ name, text: MARKS[name], copyStyle: styles.target });

const Explained = () => {
  // Needs `collapsable={false}` on its view: Android may otherwise flatten a view that merely
  // wraps, and then there is nothing to measure.
  const control = useRef<View>(null);
  // Undefined means closed. Visibility is derived from it, so the box isn't shown before there is
  // a place for it.
  const [layout, setLayout] = useState<{ x: number; y: number; width: number; height: number }>();
  // The measure arrives in a callback, and that is what opens the box. It is taken at each press,
  // since the button may have been scrolled since the last one.
  const explain = (): void =>
    control.current?.measureInWindow((x, y, width, height) => setLayout({ x, y, width, height }));
  const close = (): void => setLayout(undefined);
  return (
    <View ref={control} collapsable={false}>
      <ActionButton buttonType="OUTLINE" onPress={explain} title="Receipts" />
      <IntroBoxModal
        description="Everything that you have paid so far, to download."
        layout={layout}
        onBackPress={close}
        onOutsideClick={close}
        title="Your receipts"
        visible={layout !== undefined}
      />
    </View>
  );
};

/**
 * `CoachMarks` has to enclose the marks. The tall gap sets the last control well apart from the
 * others, so the marks also have a distant target to go to.
 */
export const CoachMarksPart = () => (
  <CoachMarks>
    <Examples>
      <Example style={styles.list} title="IntroBoxModal: press the button">
        <Explained />
      </Example>
      <Example style={styles.list} title="Four coach marks, one after the other">
        <CoachMark {...mark('first')}>
          <ActionButton onPress={showAll} title="Show them again" />
        </CoachMark>
        <View style={styles.row}>
          <CoachMark {...mark('left')}>
            <ActionButton buttonType="OUTLINE" title="Cards" />
          </CoachMark>
          <CoachMark {...mark('right')}>
            <ActionButton buttonType="OUTLINE" title="Offers" />
          </CoachMark>
        </View>
        <View style={styles.gap} />
        <CoachMark {...mark('last')}>
          <ActionButton buttonType="OUTLINE" title="Payments" />
        </CoachMark>
      </Example>
    </Examples>
  </CoachMarks>
);

const styles = StyleSheet.create({
  list: { marginHorizontal: 16, rowGap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  gap: { height: 240 },
  text: { padding: 16, color: '#ffffff' },
  // An outlined button lets the dark through.
  target: { borderRadius: 10, backgroundColor: '#f2f3f8' },
});
