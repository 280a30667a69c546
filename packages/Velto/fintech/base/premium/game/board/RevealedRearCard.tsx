/*
 * Shows the won offer as a card that can be turned over, when there are plans to tell of. Both
 * sides lie on the same spot and follow one angle, the rear half a turn ahead, and each is hidden
 * while it faces away. isTurned changes at the press, ahead of the animation, and decides which
 * side has the link and takes touches.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Buttons } from '@tavreno/common/ui/theme/tokens/typography';
import { trackEvent } from '../../../shared/analytics';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { DISCOUNT_TYPE } from '../../state/buyerTypes';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { CARD_HEIGHT, CARD_WIDTH } from '../cardPlaces';
import { gameEvents } from '../gameEvents';
import { gamificationString } from '../gameStrings';
import { OfferDetails } from './OfferDetails';
import { OfferFace } from './OfferFace';

const TURN = { duration: 500 };

/** What the burnt card has given. Its back tells which plans that is about. */
export const RevealedRearCard = () => {
  const { offerMetaData, offerType } = useSuiteSelector(TpPlanSelectors.gamificationOfferData);
  const { products } = useSuiteSelector(TpPlanSelectors.gamificationOfferDataDetail);
  // A GAME_RELAX card can't be turned even if products are there, and neither can one without
  // products. The rear is then not rendered at all.
  const hasDetails = !isEmpty(products) && offerType !== DISCOUNT_TYPE.GAME_RELAX;
  const [isTurned, setTurned] = useState(false);
  const angle = useSharedValue(0);

  const turn = (): void => {
    trackEvent(gameEvents.GAMIFICATION_SUCCESS, gameEvents.VIEW_DETAILS_CLICKED);
    // The goal depends on the side shown now, so isTurned has to be read before it is flipped. A
    // press in the middle of a turn starts from the angle reached by then and goes back.
    angle.set(withTiming(isTurned ? 0 : 180, TURN));
    setTurned(!isTurned);
  };
  const front = useAnimatedStyle(() => ({
    transform: [{ perspective: 1000 }, { rotateY: `${angle.get()}deg` }],
  }));
  // At rest the rear stands at 180 and is hidden. When the angle reaches 180 it stands at 360,
  // facing the player, while the front is at 180. At 90 both are seen edge-on, and there they
  // change places.
  const rear = useAnimatedStyle(() => ({
    transform: [{ perspective: 1000 }, { rotateY: `${angle.get() + 180}deg` }],
  }));
  // The same link serves both sides under one testID. Only the side in front renders it, so there
  // is never more than one.
  const renderLink = (title: string) => (
    <PressArea hitSlop={12} onPress={turn} testID="gameCardDetails">
      <BaseText look={styles.link}>{title}</BaseText>
    </PressArea>
  );

  return (
    <View style={styles.card} testID="gameWonCard">
      <Animated.View style={[styles.side, isTurned && styles.away, front]}>
        <OfferFace card={offerMetaData} isRare={offerType !== DISCOUNT_TYPE.GAME_RELAX}>
          {hasDetails && !isTurned && renderLink(gamificationString.VIEW_DETAILS)}
        </OfferFace>
      </Animated.View>
      {hasDetails && (
        <Animated.View style={[styles.side, !isTurned && styles.away, rear]}>
          <OfferDetails>{isTurned && renderLink(gamificationString.VIEW_CARD)}</OfferDetails>
        </Animated.View>
      )}
    </View>
  );
};

/**
 * The scale enlarges the drawing by 1.3 but not the room the card takes in the layout, so it
 * reaches over its frame on all sides. The side that is away must let touches through, since it
 * lies on the same spot as the other.
 */
const styles = StyleSheet.create({
  card: { width: CARD_WIDTH, height: CARD_HEIGHT, transform: [{ scale: 1.3 }] },
  side: { position: 'absolute', backfaceVisibility: 'hidden' },
  away: { pointerEvents: 'none' },
  link: { ...Buttons.b12_400_u, color: COLORS.white },
});
