/*
 * Leads the payer through four steps on one dark page: a box to pull open, two short stories and
 * the referral code with its copy and share buttons. `CodeBoxScreen` holds the current step, and
 * the box and the stories report that they are done through a callback bound to the step they
 * belong to. That binding is what keeps a late or doubled report from skipping a step. Pausing is
 * kept inside the stories, and copying and sharing inside the code card.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import X from 'lucide-react-native/icons/x';
import { useLongPressGesture, useTapGesture } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { copyText } from '@tavreno/common/platform/clipboard';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { usePressCheck } from '@tavreno/common/ui/buttons/usePressCheck';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import type { BottomModalHandle } from '@tavreno/common/ui/sheets/BottomModal';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { constants } from '../couponThemes';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';
import { ReferralCodeBox } from './ReferralCodeBox';
import { ReferralFaqSheet } from './ReferralFaqSheet';
import { ReferralStoryOne, ReferralStoryTwo } from './ReferralStory';
import { REFERRAL_TEST_IDS } from './REFERRAL_TEST_IDS';
import { TapLongPressLayer } from './TapLongPressLayer';
import { useShareInvitation } from './useShareInvitation';

/** The closed box, what happens with a code, and the code itself. */
const STEPS = ['box', 'storyOne', 'storyTwo', 'code'] as const;
/**
 * Derived from `STEPS`, whose order is also the order of the screen: a new step goes into the list
 * at its place, and needs a branch in the rendering.
 */
type Step = (typeof STEPS)[number];

/**
 * `text` is both the caption on the picture and what a screen reader says, so the two can't drift
 * apart.
 */
const STORIES = {
  storyOne: { Story: ReferralStoryOne, text: 'Give your code to a friend who pays rent' },
  storyTwo: { Story: ReferralStoryTwo, text: 'Your friend saves on the fee, and you get cashback' },
};

/** A tap goes on, a finger that stays stops the time. */
const Stories = ({ step, onNext }: { step: keyof typeof STORIES; onNext: () => void }) => {
  // Lives here and not in the story, so it outlasts the change from one story to the next. The
  // story itself has `step` as its key and is mounted afresh, which starts its animation from the
  // beginning.
  const [isPaused, setPaused] = useState(false);
  const { Story, text } = STORIES[step];
  // The press check is told when the finger lands and asked on release whether the tap counts. It
  // takes page coordinates, so the gesture's absolute ones are renamed for it.
  const { touch, isMeant } = usePressCheck();
  const tap = useTapGesture({
    runOnJS: true,
    onBegin: () => touch(),
    onActivate: ({ absoluteX: pageX, absoluteY: pageY }) => {
      if (isMeant({ pageX, pageY })) onNext();
    },
    testID: 'storyTap',
  });
  // Holding for 250 ms pauses the story. The wide `maxDistance` lets the finger drift without
  // ending the hold. `runOnJS` is needed because the callbacks set React state.
  const hold = useLongPressGesture({
    runOnJS: true,
    minDuration: 250,
    maxDistance: 1000,
    onActivate: () => setPaused(true),
    // `onFinalize` also runs when the hold was cancelled or never became active, so a story can't
    // stay paused after the finger has gone.
    onFinalize: () => setPaused(false),
    testID: 'storyHold',
  });
  // The parts are one element to a screen reader, whose activate action goes on just like a tap.
  // The gesture layer comes last and so lies over story and caption.
  return (
    <View
      accessibilityActions={[{ name: 'activate' }]}
      accessibilityLabel={text}
      accessible
      onAccessibilityAction={onNext}
      style={styles.whole}
      testID={step}
    >
      <Story key={step} isPaused={isPaused} onAnimationFinish={onNext} />
      <View pointerEvents="none" style={styles.caption}>
        <RoleText kind="title" style={styles.centred}>
          {text}
        </RoleText>
      </View>
      <TapLongPressLayer onLongPress={hold} onTap={tap} />
    </View>
  );
};

const Code = ({ code }: { code: string }) => {
  const dispatch = useDispatch();
  const { referEarn } = useShareInvitation();
  const copy = (): void => {
    // The toast depends on the answer of `copyText`: when copying didn't work, nothing is claimed.
    if (copyText(code)) dispatch(showNewToast(constants.COPIED));
  };
  return (
    <View style={styles.opened}>
      <View style={styles.card} testID={REFERRAL_TEST_IDS.REFERRAL_CODE_BOX}>
        <RoleText kind="note" style={styles.quiet}>
          Your referral code
        </RoleText>
        <RoleText adjustsFontSizeToFit kind="title" numberOfLines={1} selectable style={styles.letters}>
          {code}
        </RoleText>
        <PressArea hitSlop={12} onPress={copy} testID="copy_code">
          <RoleText tone="accent">Copy</RoleText>
        </PressArea>
      </View>
      <PrimaryButton onPress={referEarn} testID="share_code" title="Share with friends" />
    </View>
  );
};

/** The payer pulls a box open, sees how inviting works, and gets the code. */
export const CodeBoxScreen = ({ code }: { code: string }) => {
  const navigation = useSuiteNavigation();
  const { top } = useSafeAreaInsets();
  // For a window 640 high with an inset of 24 on top, the box starts at 24 + min(200, 175) = 199.
  // `ReferralCodeBox` takes 411 points, so it ends at 610, inside the window. The header then sits
  // at max(56, 95) = 95.
  const { height } = useWindowDimensions();
  const [step, setStep] = useState<Step>('box');
  // The box's way down to the target needs its room also on a low phone.
  const boxTop = top + Math.min(200, height - top - 441);
  const faqs = useRef<BottomModalHandle>(null);
  // Goes on only while `from` is still the current step. When a tap and the end of the animation
  // both report `storyOne`, the first moves to `storyTwo` and the second changes nothing. After
  // the last step there is no next one, and `now` stays.
  const goOnFrom = (from: Step) => (): void =>
    setStep((now) => (now === from ? (STEPS[STEPS.indexOf(from) + 1] ?? now) : now));

  // Later children lie on top: the cross follows the stories, which fill the page, and so can
  // still be pressed over them. The sheet with the questions is there from the first step, so its
  // ref is set by the time the button for it appears.
  return (
    <DarkLook value>
      <View style={styles.page}>
        <KitImage resizeMode="cover" source={REWARDS_IMAGES.confetti} style={styles.whole} />
        {(step === 'box' || step === 'code') && (
          <>
            <View style={[styles.header, { top: Math.max(top + 32, boxTop - 104) }]}>
              <RoleText kind="title" style={styles.centred} testID={REFERRAL_TEST_IDS.REFERRAL_HEADER_TEXT}>
                {step === 'box' ? 'A gift for you both' : 'Now share it'}
              </RoleText>
            </View>
            <View style={[styles.main, { top: boxTop }]} testID={REFERRAL_TEST_IDS.REFERRAL_LINES}>
              {step === 'box' ? <ReferralCodeBox onOpen={goOnFrom('box')} /> : <Code code={code} />}
            </View>
          </>
        )}
        {(step === 'storyOne' || step === 'storyTwo') && <Stories onNext={goOnFrom(step)} step={step} />}
        {step === 'code' && (
          <PressArea
            hitSlop={12}
            onPress={() => faqs.current?.openModal()}
            style={styles.faqs}
            testID="referral_faqs"
          >
            <RoleText tone="quiet">Questions and answers</RoleText>
            <ChevronUp color={COLORS.white60} size={14} />
          </PressArea>
        )}
        <PressArea
          accessibilityLabel="Close"
          hitSlop={16}
          onPress={() => navigation.goBack()}
          style={[styles.cross, { top: top ? top + 4 : 36 }]}
          testID={REFERRAL_TEST_IDS.CROSS_CTA}
        >
          <X color={COLORS.white} size={20} />
        </PressArea>
        <ReferralFaqSheet ref={faqs} />
      </View>
    </DarkLook>
  );
};

/**
 * `whole` serves both the backdrop and the stories. `main` and `header` get their `top` while
 * rendering, as it depends on the window and the inset.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.black2 },
  whole: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  header: { position: 'absolute', left: 56, right: 56 },
  centred: { textAlign: 'center' },
  main: { position: 'absolute', width: '100%' },
  cross: { position: 'absolute', left: 26 },
  caption: { position: 'absolute', left: 32, right: 32, bottom: 64 },
  opened: { gap: 20, marginHorizontal: 29 },
  card: {
    alignItems: 'center',
    gap: 10,
    padding: 20,
    borderWidth: 1,
    borderColor: '#a98bff',
    borderRadius: 20,
    backgroundColor: '#2b1368',
  },
  quiet: { color: COLORS.white80 },
  letters: { letterSpacing: 3, textAlign: 'center' },
  faqs: {
    position: 'absolute',
    bottom: 40,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
});
