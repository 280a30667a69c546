import { View } from 'react-native';
import type { SavedCard } from '../../tpCheckoutState';
import { SavedCardItem } from './SavedCardItem';

/** Which saved card pays, and its CVV. Neither is kept beyond the page. */
export interface SavedCardChoice {
  card?: SavedCard;
  cvv: string;
}

export const NO_SAVED_CARD: SavedCardChoice = { cvv: '' };

interface SavedCardsProps {
  cards: readonly SavedCard[];
  choice: SavedCardChoice;
  onChange: (choice: SavedCardChoice) => void;
}

/** The payer's saved cards. A press on the chosen one gives it up. */
export const TpCustomCheckoutSavedCardListAddCard = ({ cards, choice, onChange }: SavedCardsProps) => (
  <View>
    {cards.map((card, index) => {
      const isActive = card.id === choice.card?.id;
      return (
        <SavedCardItem
          key={card.id}
          cvv={choice.cvv}
          isActive={isActive}
          item={card}
          onChangeText={(cvv) => onChange({ card, cvv })}
          onPress={() => onChange(isActive ? NO_SAVED_CARD : { card, cvv: '' })}
          removeBottomLine={index === cards.length - 1}
        />
      );
    })}
  </View>
);
