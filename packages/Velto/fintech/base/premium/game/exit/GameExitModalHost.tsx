/*
 * Asks for confirmation before the game is left. Whether the question is open is kept in the
 * store, so it is opened by an action from elsewhere and closed by one from here. Continuing only
 * closes it; exiting closes it and then navigates.
 */
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../../shared/useSuiteNavigation';
import { setGamificationExitModalAction } from '../../premiumPlanActions';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { GameBox, GameButton, GameTextButton } from '../GameBox';
import { gamificationString as strings } from '../gameStrings';
import { PopUpModalWrapper } from '../PopUpModalWrapper';
import { useLeavePlans } from '../useLeavePlans';

interface GameExitModalHostProps {
  /** The way out ends at the plans. Otherwise it leads past them. */
  gamificationHook: boolean;
  /**
   * Matters only when gamificationHook is false, as it is used by the way past the plans.
   */
  isLanding: boolean;
}

/** Asks who ends the game whether they mean it. */
export const GameExitModalHost = ({ gamificationHook, isLanding }: GameExitModalHostProps) => {
  const dispatch = useSuiteDispatch();
  const navigation = useSuiteNavigation();
  const leave = useLeavePlans(isLanding);
  const { state: isOpen, gameStateEnd } = useSuiteSelector(TpPlanSelectors.isGamificationExitModal);
  // Has to stay below the hooks, which must run in the same order on every render, open or not.
  if (!isOpen) return null;

  // Resets both fields, so the wording for gameStateEnd doesn't carry over to the next time.
  const close = (): void => {
    dispatch(setGamificationExitModalAction({ state: false, gameStateEnd: false }));
  };
  // Closes first: the store outlives this screen, and a flag left at true would show the question
  // again in the next game.
  const exit = (): void => {
    close();
    if (gamificationHook) navigation.goBack();
    else leave();
  };
  return (
    <PopUpModalWrapper>
      <GameBox text={gameStateEnd ? undefined : strings.PLAY_THE_GAME} title={strings.LEAVING_SO_SOON}>
        <GameButton
          onPress={close}
          testID="gameContinue"
          title={gameStateEnd ? strings.COUNTINUE_WITH_GAME : strings.CONTINUE}
        />
        <GameTextButton onPress={exit} testID="gameExit" title={strings.EXIT} />
      </GameBox>
    </PopUpModalWrapper>
  );
};
