import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { OfferFace } from '../board/OfferFace';
import type { GameCard } from '../../state/buyerTypes';
import { UnrevealedCard } from './UnrevealedCard';

const RARE_CARD = 3;

interface GameCardFaceProps {
  id: number;
  data?: GameCard;
  /** How much of the back is to be seen. */
  animatedStyle: ComponentProps<typeof Animated.View>['style'];
}

/** Both sides of a card in one place. */
export const GameCardFace = ({ id, data, animatedStyle }: GameCardFaceProps) => (
  <View>
    <OfferFace card={data} isRare={id === RARE_CARD} />
    <Animated.View style={[styles.back, animatedStyle]}>
      <UnrevealedCard />
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({ back: { ...StyleSheet.absoluteFill, zIndex: 10 } });
