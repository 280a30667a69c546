/*
 * Draws one saved card as a radio choice with a delete button beside it, and opens a lower part
 * when it is selected. That part holds the CVV field or a note that none is needed, then the
 * instalments if the card has them and the route isn't a cpFlow. Choosing and deleting are handed
 * to the parent, while the CVV goes straight to the checkout's state, where the parent reads it to
 * decide whether payment may start.
 */
import { useId, useState } from 'react';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getCvvLength, isCvv, removeNonNumber } from '@tavreno/common/domain/checkout/cardRules';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CHECKOUT_TEST_IDS } from '../shared/CHECKOUT_TEST_IDS';
import { cardKeys } from './cardDetails';
import type { CardPageProps } from './CardPage';
import { CheckoutActions } from './CheckoutActions';
import { CheckoutSelectors } from './CheckoutSelectors';
import { checkoutStrings } from './checkoutStrings';
import type { SavedCard } from './checkoutTypes';
import { CvvInput } from './CvvInput';
import { EmiOffer } from './EmiOffer';
import { RadioMark } from './RadioMark';

interface SavedCardRowProps extends CardPageProps {
  item: SavedCard;
  /**
   * Opens the lower part as well as marking the radio, so the parent should set it for one row at
   * a time: the CVV in the state is a single value.
   */
  isSelected: boolean;
  /** Some cards pay without. */
  needsCvv: boolean;
  /**
   * When false, the card can be neither chosen nor deleted, and its CVV can't be typed.
   */
  editable: boolean;
  onPress: () => void;
  onDelete: () => void;
}

/**
 * Mounted only in the selected row, so it takes the focus when a card is chosen, and its local
 * state starts afresh with each choice.
 */
const CvvField = ({ network, editable }: { network?: string; editable: boolean }) => {
  const dispatch = useDispatch();
  // The same entry that NewCardForm writes, not one per card.
  const { cvv = '' } = useSuiteSelector(CheckoutSelectors.cardDetails);
  // Ties the input to its error text, with an id that no other field shares.
  const errorId = useId();
  // True from leaving the field until it is entered again.
  const [isLeft, setLeft] = useState(false);
  // With "12" typed, nothing is said while the cursor is in the field. Once it is left, isCvv
  // turns the text down and the alert appears; going back in hides it. An empty field is never
  // called wrong.
  const isWrong = isLeft && cvv !== '' && !isCvv(cvv);
  return (
    <View style={styles.cvv}>
      <CvvInput
        autoFocus
        errorId={errorId}
        editable={editable}
        keyboardType="numeric"
        maxLength={getCvvLength(network)}
        onBlur={() => setLeft(true)}
        onChangeText={(typed) =>
          dispatch(CheckoutActions.setFormData({ key: cardKeys.cvv, value: removeNonNumber(typed) }))
        }
        onFocus={() => setLeft(false)}
        placeholder={checkoutStrings.cvv}
        showCvvErr={isWrong}
        value={cvv}
      />
      {isWrong && (
        <RoleText accessibilityRole="alert" id={errorId} kind="note" style={styles.texts} tone="danger">
          {checkoutStrings.enterValidCvv}
        </RoleText>
      )}
    </View>
  );
};

/** A card that the payer has saved. Chosen, it asks for its CVV and offers its bank's instalments. */
export const SavedCardRow = ({
  item: { card },
  isSelected,
  needsCvv,
  editable,
  onPress,
  onDelete,
  route,
}: SavedCardRowProps) => {
  // Renamed, because card already means the saved card from the item.
  const { card: background, accent, line, quiet } = useRoles();
  // Without a network the filter below drops its part: "VISA  •••• 1234" becomes "•••• 1234", with
  // no stray spaces in front.
  const { last4 = '', network_code: network, issuer_name: bank = '' } = card;
  // Empty text means no icon, and the image is then left out.
  const icon = textOf(card.issuer_icon_small);
  return (
    <View style={[styles.card, { backgroundColor: background, borderColor: isSelected ? accent : line }]}>
      <View style={styles.row}>
        <PressArea
          accessibilityLabel={checkoutStrings.cardName(bank, last4)}
          accessibilityRole="radio"
          accessibilityState={{ checked: isSelected }}
          disabled={!editable}
          onPress={onPress}
          style={styles.choice}
        >
          <RadioMark isSelected={isSelected} />
          {icon !== '' && <KitImage resizeMode="contain" source={icon} style={styles.icon} />}
          <View style={styles.texts}>
            <RoleText numberOfLines={1}>{bank}</RoleText>
            <RoleText kind="note" tone="quiet">
              {[network?.toUpperCase(), `•••• ${last4}`].filter(Boolean).join('  ')}
            </RoleText>
          </View>
        </PressArea>
        <PressArea
          accessibilityLabel={`${checkoutStrings.delete}: ${checkoutStrings.cardName(bank, last4)}`}
          disabled={!editable}
          hitSlop={8}
          onPress={onDelete}
          style={styles.delete}
          testID={CHECKOUT_TEST_IDS.SAVED_CARD_DELETE_BUTTON}
        >
          <Trash2 color={quiet} size={18} />
        </PressArea>
      </View>
      {isSelected && (
        <>
          {needsCvv ? (
            <CvvField editable={editable} network={network} />
          ) : (
            <RoleText kind="note" style={styles.cvv} tone="quiet">
              {checkoutStrings.noCvv}
            </RoleText>
          )}
          {card.emi && !route.params?.cpFlow && (
            <EmiOffer bankCode={card.issuer} fromSavedCard route={route} />
          )}
        </>
      )}
    </View>
  );
};

/**
 * The left margin of the CVV line is the radio's width plus the gap after it, 16 + 12 = 28, so it
 * starts level with what follows the mark.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 12, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  icon: { width: 28, height: 28, borderRadius: 6 },
  texts: { flex: 1 },
  delete: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  cvv: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12, marginLeft: 28 },
});
