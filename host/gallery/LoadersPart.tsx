import type { ReactNode } from 'react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedLoginBackground } from '@tavreno/common/domain/accounts/gateway/AnimatedLoginBackground';
import { LoginCardFrame } from '@tavreno/common/domain/accounts/gateway/FlipView';
import { LOGIN_STEP_CARDS } from '@tavreno/common/domain/accounts/gateway/LOGIN_STEP_CARDS';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { CreditLoader } from '@tavreno/common/ui/loaders/CreditLoader';
import { Ellipsis } from '@tavreno/common/ui/loaders/Ellipsis';
import { JumpingDotsLoader } from '@tavreno/common/ui/loaders/JumpingDotsLoader';
import { LoaderOverlay } from '@tavreno/common/ui/loaders/LoaderOverlay';
import { LottieLoadingView } from '@tavreno/common/ui/loaders/LottieLoadingView';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { Example, Examples } from './Examples';

const doNothing = (): void => {};

const renderLogin = (isCalling: boolean): ReactNode => (
  <View style={StyleSheet.absoluteFill}>
    <AnimatedLoginBackground
      count={12480}
      currentScreen={{ ...LOGIN_STEP_CARDS.PHONE_NO_SELLER, showSkip: true }}
      onBack={doNothing}
      onPostProperty={doNothing}
      onSkip={doNothing}
      showDropCallScreen={isCalling}
    >
      <LoginCardFrame {...LOGIN_STEP_CARDS.PHONE_NO_SELLER.style}>{null}</LoginCardFrame>
    </AnimatedLoginBackground>
  </View>
);

const COVERS: Record<string, ReactNode> = {
  LoaderOverlay: <LoaderOverlay show />,
  LottieLoadingView: <LottieLoadingView />,
  'LottieLoadingView with a text': (
    <LottieLoadingView
      image={COMMON_ICONS.tavrenoLogo}
      text="Please don’t close the app while we check your payment with the bank"
    />
  ),
  CreditLoader: <CreditLoader loading />,
  'A login while a call verifies the number': renderLogin(true),
  'A login with all that may stand behind it': renderLogin(false),
};

/** For so long a cover stays. */
const SEEN_FOR = 4000;

export const LoadersPart = () => {
  const [cover, setCover] = useState('');
  useEffect(() => {
    if (!cover) return undefined;
    const timer = setTimeout(() => setCover(''), SEEN_FOR);
    return () => clearTimeout(timer);
  }, [cover]);
  return (
    <View style={styles.page}>
      <Examples>
        <Example style={styles.dots} title="Ellipsis">
          <Ellipsis />
        </Example>
        <Example title="JumpingDotsLoader">
          <JumpingDotsLoader style={styles.jumping} />
        </Example>
        <Example title="Grey places of a card that loads">
          <Stub style={styles.stub}>
            <StubBlock height={72} width={72} />
            <View style={styles.lines}>
              <StubBlock height={16} width="80%" />
              <StubBlock height={12} width="50%" />
            </View>
          </Stub>
        </Example>
        <Example style={styles.list} title="Press to cover the screen for four seconds">
          {Object.keys(COVERS).map((name) => (
            <ActionButton key={name} buttonType="OUTLINE" onPress={() => setCover(name)} title={name} />
          ))}
        </Example>
      </Examples>
      {COVERS[cover]}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  dots: { height: 60 },
  jumping: { height: 24 },
  stub: { flexDirection: 'row', columnGap: 12, padding: 16, backgroundColor: '#ffffff' },
  lines: { flex: 1, justifyContent: 'center', rowGap: 10 },
  list: { marginHorizontal: 16, rowGap: 12 },
});
