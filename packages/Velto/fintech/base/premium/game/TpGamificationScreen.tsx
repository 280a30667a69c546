/*
 * Leads a player through the card game: a greeting that waits for a shake, the shuffling, the
 * board, and at last the won offer. The first three are a local stage that only moves forward,
 * while the end of the game is read from the store. Mounting clears what an earlier game left
 * there, and unmounting ends the session. The close button and the back key share one handler,
 * which leaves at once or asks first.
 */
import type { RouteProp } from '@react-navigation/native';
import X from 'lucide-react-native/icons/x';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { StatusBarView } from '@tavreno/common/ui/headers/StatusBarView';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { DarkLook } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import * as Actions from '../premiumPlanActions';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { ShuffledCards } from './board/ShuffledCards';
import { WonOffer } from './board/WonOffer';
import { GameExitModalHost } from './exit/GameExitModalHost';
import { GAMIFICATION_COLORS } from './GAMIFICATION_COLORS';
import { ShakeAnimation2 } from './shuffle/ShakeAnimation2';
import { ShuffleIndicator } from './shuffle/ShuffleIndicator';
import { GameGreeting } from './text/GameGreeting';

interface TpGamificationScreenProps {
  route: RouteProp<SuiteRoutes, 'TP_GAMIFICATION'>;
}

/** Each game begins with nothing won, and leaves no question open. */
const useGameSession = (): void => {
  const dispatch = useSuiteDispatch();
  // A layout effect, so that the store is cleared before the first picture is painted; otherwise
  // the offer of the last game could flash up.
  useLayoutEffect(() => {
    const close = (): void =>
      void dispatch(Actions.setGamificationExitModalAction({ state: false, gameStateEnd: false }));
    close();
    dispatch(Actions.setGamificationClaimAction(false));
    dispatch(Actions.setGamificationOfferAction({}));
    dispatch(Actions.setGamificationOfferDetailAction({}));
    dispatch(Actions.setGamificationSessionAction(true));
    // Only the question and the session are reset on the way out. The claim and the offer stay in
    // the store for others to read, until the next game clears them.
    return () => {
      close();
      dispatch(Actions.setGamificationSessionAction(false));
    };
  }, [dispatch]);
};

/** Four cards, and an offer for who burns one of them. */
export const TpGamificationScreen = ({ route: { params } }: TpGamificationScreenProps) => {
  useGameSession();
  const dispatch = useSuiteDispatch();
  const navigation = useSuiteNavigation();
  const configData = useSuiteSelector(TpPlanSelectors.gamificationConfigData);
  const { state: isAsked } = useSuiteSelector(TpPlanSelectors.isGamificationExitModal);
  const { discountApplied: hasWon = false } = useSuiteSelector(TpPlanSelectors.isGamificationDiscount);
  const isOver = useSuiteSelector(({ tpGuidedFlow }) => tpGuidedFlow.gamificationCliamed);
  // Nothing sets it back to 'greeting', so a new game needs a new mount of the screen.
  const [stage, setStage] = useState<'greeting' | 'shuffle' | 'board'>('greeting');

  // Leaves without asking only when the game is over and its discount applied. In the other cases
  // it flips the exit question: with none open, a first press gives state true, and a second one
  // gives false and closes it again. gameStateEnd passes on whether the game was over when the
  // press came.
  const goBack = (): void => {
    if (isOver && hasWon) navigation.goBack();
    else dispatch(Actions.setGamificationExitModalAction({ state: !isAsked, gameStateEnd: isOver }));
  };
  useFocusedBack(goBack);

  const renderStage = () => {
    // Has to come first: the stage is still 'board' after a card was burnt, and would show the
    // hand again.
    if (isOver) return <WonOffer />;
    if (stage === 'board') return <ShuffledCards />;
    if (stage === 'shuffle')
      return <ShakeAnimation2 configData={configData} onShuffled={() => setStage('board')} />;
    return (
      <View style={styles.greeting}>
        <GameGreeting configData={configData} />
        <ShuffleIndicator onShaken={() => setStage('shuffle')} />
      </View>
    );
  };

  // The exit question is a sibling of the SafeAreaView and comes after it, so it is drawn over the
  // stage and isn't held in by the insets. The gradient is outside for the same reason, and
  // colours the strips behind the system bars.
  return (
    <DarkLook value>
      <Gradient colors={GAMIFICATION_COLORS.NIGHT} style={styles.screen}>
        <SafeAreaView edges={['top', 'bottom']} style={styles.screen} testID="cardGame">
          <StatusBarView backgroundColor={GAMIFICATION_COLORS.NIGHT[0]} barStyle="light-content" />
          <PressArea
            accessibilityLabel="Close"
            hitSlop={8}
            onPress={goBack}
            style={styles.close}
            testID="gameClose"
          >
            <X color={COLORS.white} size={24} />
          </PressArea>
          {renderStage()}
        </SafeAreaView>
        <GameExitModalHost gamificationHook={!params.isLeaving || hasWon} isLanding={params.isLanding} />
      </Gradient>
    </DarkLook>
  );
};

/**
 * The cross needs its zIndex, because the stage is rendered after it and could otherwise lie over
 * it and take its presses.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  close: { alignSelf: 'flex-end', zIndex: 1, padding: 16 },
  greeting: { flex: 1, justifyContent: 'center', gap: 32, paddingBottom: 56 },
});
