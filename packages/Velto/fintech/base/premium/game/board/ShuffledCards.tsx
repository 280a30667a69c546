/*
 * Puts the cards on the table and lets the player burn one. The burnt card's id is kept here, and
 * both the state handed to each card and the drag hint follow from it. The mark is set before the
 * claim is awaited, so the fire shows while the offer is still being fetched.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { cardData } from '../cardPlaces';
import { CardTable } from '../CardTable';
import { gamificationString } from '../gameStrings';
import { BurnableCard } from './BurnableCard';
import { DragIndicator } from './DragIndicator';
import { useOfferClaim } from './useOfferClaim';

/** The cards lie face down in the player’s hand. One of them goes into the fire. */
export const ShuffledCards = () => {
  const [burning, setBurning] = useState<number>();
  const claim = useOfferClaim();

  const burn = async (id: number): Promise<void> => {
    setBurning(id);
    // A failed claim clears the mark: every card is held again, the hint returns, and another burn
    // can start.
    if (!(await claim())) setBurning(undefined);
  };
  // With card 2 in the fire, card 2 gets 'burning' and cards 1, 3 and 4 get 'left'.
  const stateOf = (id: number) => {
    if (burning === undefined) return 'held';
    return burning === id ? 'burning' : 'left';
  };
  return (
    <>
      <BaseText accessibilityRole="header" look={styles.title}>
        {gamificationString.BURN_ANY_CARD}
      </BaseText>
      <CardTable testID="gameBoard">
        {cardData.map(({ id }) => (
          <BurnableCard key={id} id={id} onBurn={() => void burn(id)} state={stateOf(id)} />
        ))}
      </CardTable>
      {burning === undefined && <DragIndicator />}
    </>
  );
};

const styles = StyleSheet.create({
  title: { ...Titles.t18_500, color: COLORS.white, textAlign: 'center', paddingHorizontal: 24 },
});
