import type { ReactNode } from 'react';
import { use, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { IntroBoxOverlay } from '@tavreno/common/ui/coachMarks/IntroBoxOverlay';
import { IntroBoxRef, IntroductionBoxProvider } from '@tavreno/common/ui/coachMarks/IntroductionBoxProvider';
import {
  IntroductionBoxContext,
  withIntroBoxCtx,
} from '@tavreno/common/ui/coachMarks/IntroductionBoxContext';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { Example, Examples } from './Examples';

const Overlay = withIntroBoxCtx(IntroBoxOverlay);

const MARKS = {
  first: 'Your rent is due here. Tap to pay it with a credit card.',
  left: 'Cards that you have saved stand at the left.',
  right: 'Offers stand at the right. Each of them says until when it is valid, and what it takes to get it.',
  last: 'Everything that you have paid so far.',
};

const showAll = (): void => {
  for (const [name, text] of Object.entries(MARKS))
    IntroBoxRef.getRef()?.open({
      name,
      content: <SimpleText style={styles.text} text={text} type={textTypes.regular} />,
      targetBoxViewStyle: styles.target,
    });
};

const Target = ({ name, children }: { name: keyof typeof MARKS; children: ReactNode }) => {
  const ctx = use(IntroductionBoxContext);
  const view = useRef<View>(null);
  const copy = useRef(children);
  const [subscribe, unsubscribe] = [ctx?.subscribe, ctx?.unsubscribe];
  useEffect(() => {
    const target = { getName: () => name, getView: () => view.current, renderCopy: () => copy.current };
    subscribe?.(target);
    return () => unsubscribe?.(target);
  }, [name, subscribe, unsubscribe]);
  return <View ref={view}>{children}</View>;
};

export const CoachMarksPart = () => (
  <IntroductionBoxProvider>
    <Examples>
      <Example style={styles.list} title="Four coach marks, one after the other">
        <Target name="first">
          <ActionButton onPress={showAll} title="Show them" />
        </Target>
        <View style={styles.row}>
          <Target name="left">
            <ActionButton buttonType="OUTLINE" title="Cards" />
          </Target>
          <Target name="right">
            <ActionButton buttonType="OUTLINE" title="Offers" />
          </Target>
        </View>
        <View style={styles.gap} />
        <Target name="last">
          <ActionButton buttonType="OUTLINE" title="Payments" />
        </Target>
      </Example>
    </Examples>
    <Overlay />
  </IntroductionBoxProvider>
);

const styles = StyleSheet.create({
  list: { marginHorizontal: 16, rowGap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  gap: { height: 240 },
  text: { padding: 16, color: '#ffffff' },
  // An outlined button lets the dark through.
  target: { borderRadius: 10, backgroundColor: '#f2f3f8' },
});
