/*
 * Shows the bank offers that match the loan details entered so far and lets the person choose some
 * and send them. The details are turned into a question; when the card is open and the store's
 * offers belong to another question, an effect asks anew. What is drawn follows from that state in
 * a fixed order: details missing, waiting, failed, no offers, and last the list with its footer.
 * The choice of banks lives in the store, the WhatsApp choice in this component.
 */
import { useEffect, useState } from 'react';
import Square from 'lucide-react-native/icons/square';
import SquareCheckBig from 'lucide-react-native/icons/square-check-big';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { otherServicesStrings as texts } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useStepCard } from '../services/stepCards';
import { BankOfferRow } from './BankOfferRow';
import { offersQuestion } from './bankOffers';
import { HomeLoanActions as Actions } from './HomeLoanActions';
import { homeLoanStrings, sendTo } from './homeLoanStrings';
import { NoBankFoundView } from './NoBankFoundView';

interface BankOffersCardProps {
  /** Opens a card that was filled before. */
  onEdit: (index: number) => void;
  /**
   * Gets only the WhatsApp choice; the chosen banks are marked in the store's offers.
   */
  onSend: (wantsWhatsApp: boolean) => void;
}

const { accent, line, quiet } = ROLES.light;

/** What the banks offer for the details that the other cards hold now. */
export const BankOffersCard = ({ onEdit, onSend }: BankOffersCardProps) => {
  const dispatch = useDispatch();
  const homeLoan = useSuiteSelector((state) => state.homeLoan);
  const [wantsWhatsApp, setWantsWhatsApp] = useState(false);
  // Saving and showing errors do nothing here, since this card has no fields of its own to check.
  // Its validity is that of homeLoanStep4 in the store.
  const { isOpen } = useStepCard({
    onSavePress: () => {},
    isFormDataInValid: () => !homeLoan.homeLoanStep4.isDataValid,
    showErrorMessage: () => {},
  });
  const { askedWith, offers, isFailed } = homeLoan.bankOffers;
  const question = offersQuestion(homeLoan);
  // Compared by identity, so the same details must give an equal string or the same object;
  // otherwise each render would look like a new question. Offers to an older question aren't
  // shown.
  const isAsked = askedWith === question;

  // A closed card doesn't ask, and neither does one whose question was asked already, even if that
  // request failed. Details changed while it is closed are asked about once it opens.
  useEffect(() => {
    if (isOpen && question && !isAsked) dispatch(Actions.fetchBankOffers(question));
  }, [dispatch, isOpen, question, isAsked]);

  // The hooks all stand above this point, because the early returns below would otherwise change
  // how many run. The button leads to the first incomplete card: if the first is valid and the
  // second isn't, onEdit gets 1.
  if (!question) {
    const { homeLoanStep1, homeLoanStep2, homeLoanStep3 } = homeLoan;
    const incomplete = [homeLoanStep1, homeLoanStep2, homeLoanStep3].findIndex((card) => !card.isDataValid);
    return (
      <NoBankFoundView
        button={homeLoanStrings.complete}
        description={homeLoanStrings.missingText}
        onPressEdit={() => onEdit(incomplete)}
        title={homeLoanStrings.missing}
      />
    );
  }
  // The stack shows that they are on their way.
  if (!isAsked || homeLoan.loaders.bankOffers) return null;
  // Checked after the loader, so a repeated request hides the old failure while it runs. The
  // button has to dispatch by itself: the question is unchanged, so the effect wouldn't ask again.
  if (isFailed)
    return (
      <NoBankFoundView
        button={texts.tryAgain}
        description="Check your connection and try again."
        onPressEdit={() => dispatch(Actions.fetchBankOffers(question))}
        title="The offers didn’t load"
      />
    );
  // The banks answered with nothing, so the way back leads to the first card.
  if (!offers.length) return <NoBankFoundView onPressEdit={() => onEdit(0)} />;

  // This count goes into the button's title, and at 0 the button is disabled. Rows are toggled by
  // their position in offers, so the list must be drawn in the store's order, without filtering or
  // sorting.
  const chosen = offers.filter(({ isSelected }) => isSelected).length;
  const Mark = wantsWhatsApp ? SquareCheckBig : Square;
  return (
    <>
      <ScrollView contentContainerStyle={styles.offers} style={styles.scroller} testID="bank_offers">
        <View>
          <RoleText kind="heading">{texts.congratulations}</RoleText>
          <RoleText tone="quiet">{texts.unlockHomeLoans}</RoleText>
        </View>
        {offers.map((offer, index) => (
          <BankOfferRow key={index} offer={offer} onPress={() => dispatch(Actions.toggleBank(index))} />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <PressArea
          accessibilityRole="checkbox"
          accessibilityState={{ checked: wantsWhatsApp }}
          activeOpacity={0.6}
          hitSlop={6}
          onPress={() => setWantsWhatsApp(!wantsWhatsApp)}
          style={styles.whatsApp}
          testID="home_loan_whatsapp"
        >
          <Mark color={wantsWhatsApp ? accent : quiet} size={18} />
          <RoleText>{homeLoanStrings.whatsApp}</RoleText>
        </PressArea>
        <PrimaryButton
          disabled={!chosen}
          onPress={() => onSend(wantsWhatsApp)}
          testID="home_loan_send"
          title={sendTo(chosen)}
        />
      </View>
    </>
  );
};

/**
 * The scroller takes the free height, which keeps the footer in view below a long list.
 */
const styles = StyleSheet.create({
  scroller: { flex: 1 },
  offers: { gap: 10, paddingHorizontal: 20, paddingTop: 4, paddingBottom: 16 },
  footer: { gap: 10, paddingHorizontal: 20, paddingVertical: 10, borderTopWidth: 1, borderTopColor: line },
  whatsApp: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
});
