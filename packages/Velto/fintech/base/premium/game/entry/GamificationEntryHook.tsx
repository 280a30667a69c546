/*
 * Offers the game in a modal over the plans and acts on the answer. Playing first runs a check of
 * the user's details, then leads either into the game or back to the plans if the user turns out
 * to own one. Declining goes back or leaves the plans altogether, depending on how the screen was
 * reached. Opening it is enough to mark it as seen.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { getUser } from '@tavreno/common/domain/accounts/UserSelectors';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { TpUserDetailsCheck } from '../../../accounts/detailsCheck/TpUserDetailsCheck';
import type { SuiteState } from '../../../shared/state/SuiteState';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import type { SuiteRoutes } from '../../../shared/SuiteRoutes';
import { useSuiteNavigation } from '../../../shared/useSuiteNavigation';
import { setGamificationScreenSeenAction } from '../../premiumPlanActions';
import { ownsPlan } from '../../state/ownsPlan';
import { GAME_IMAGES } from '../GAME_IMAGES';
import { GameBox, GameButton, GameTextButton } from '../GameBox';
import { gamificationString as strings } from '../gameStrings';
import { PopUpModalWrapper } from '../PopUpModalWrapper';
import { useLeavePlans } from '../useLeavePlans';

interface GamificationEntryHookProps {
  route: RouteProp<SuiteRoutes, 'GAMIFICATION_HOOK_SCREEN'>;
}

/** Asks whether somebody wants to play for a discount. Who wins one is called by name, and can be reached. */
export const GamificationEntryHook = ({ route: { params } }: GamificationEntryHookProps) => {
  const dispatch = useSuiteDispatch();
  const navigation = useSuiteNavigation();
  const store = useStore<SuiteState>();
  const leave = useLeavePlans(params.isLanding);
  // The initialiser runs once, so the same check object serves every attempt while the screen is
  // mounted.
  const [check] = useState(() => new TpUserDetailsCheck({ navigation, dispatch, isTpFlow: true }));
  // A ref changes at once, without a render. A second tap that comes before the next render still
  // finds it set.
  const isChecking = useRef(false);

  // Marked on opening and not on an answer: from then on isGameDue is false, however the question
  // is closed.
  useEffect(() => {
    dispatch(setGamificationScreenSeenAction(true));
  }, [dispatch]);

  const navigateToGamification = async (): Promise<void> => {
    if (isChecking.current) return;
    isChecking.current = true;
    try {
      // The user is read from the store at the moment of the press, so another attempt works with
      // what the last one may have changed. If the check rejects, neither way of navigating is
      // taken. Ownership is read only after the check, because it may come to light during it.
      // `replace` removes this question from the stack, so going back from the game doesn't lead
      // to it again.
      await check.checkNamePhoneEmailAndProceed(getUser(store.getState()));
      // Who turns out to own the plan sees it now.
      if (ownsPlan(store.getState())) navigation.goBack();
      else navigation.replace('TP_GAMIFICATION', params);
    } catch {
      // They stay here, and can try again.
    } finally {
      // Runs after success and failure alike. Without it, one failed check would block the play
      // button for as long as the screen is open.
      isChecking.current = false;
    }
  };

  // isLeaving changes the title and the second button together: those on their way out go on
  // leaving, while the others merely close the question.
  return (
    <PopUpModalWrapper>
      <GameBox
        picture={<KitImage resizeMode="contain" source={GAME_IMAGES.handOfCards} style={styles.picture} />}
        text={strings.ENTRY_TEXT}
        tip={
          <View style={styles.tip}>
            <BaseText look={styles.tipText}>{strings.ENTRY_TIP}</BaseText>
          </View>
        }
        title={params.isLeaving ? strings.LEAVING_SO_SOON : strings.ENTRY_TITLE}
      >
        <GameButton onPress={() => void navigateToGamification()} testID="gamePlay" title={strings.PLAY} />
        <GameTextButton
          onPress={params.isLeaving ? leave : navigation.goBack}
          testID="gameDecline"
          title={params.isLeaving ? strings.LEAVE : strings.NOT_NOW}
        />
      </GameBox>
    </PopUpModalWrapper>
  );
};

/**
 * The tip's background adds two hex digits of opacity to the colour: 26 is 38 of 255, about 15 per
 * cent. This works only with a colour written as six hex digits.
 */
const styles = StyleSheet.create({
  picture: { width: 280, height: 150 },
  tip: {
    alignSelf: 'stretch',
    minHeight: 35,
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingVertical: 6,
    backgroundColor: `${VELTO_COLORS.orange_light76}26`,
  },
  tipText: { ...Titles.t12_500, color: VELTO_COLORS.orange_light76, textAlign: 'center' },
});
