/*
 * Shows the end of a contact: a title, the content handed in, a call button for each seller with a
 * number, the offers and the fraud warning. Offers from `AFTER_CONTACT` appear only when the
 * contact has just been made, not when an earlier one is shown again. Each sits in its own
 * `Section` that draws nothing on failure, so a broken offer leaves the numbers and the warning in
 * place.
 */
import Phone from 'lucide-react-native/icons/phone';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Listing } from '@tavreno/common/domain/listings/listingFields';
import { onCallClick } from '@tavreno/common/shared/utilities/contactLinks';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Section } from '@tavreno/common/ui/screens/Section';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { FraudAlert } from '../filters/FraudAlert';
import { AFTER_CONTACT } from './AFTER_CONTACT';
import type { ContactedSeller } from './contactActions';

interface ContactDoneProps {
  home: Listing;
  /**
   * May be empty, or hold sellers without a number.
   */
  sellers: readonly ContactedSeller[];
  /** The seller was told a moment ago. */
  isNew: boolean;
  /**
   * The Done button calls it through an arrow function, so that the press event isn't taken for
   * `whenGone`.
   */
  close: (whenGone?: () => void) => void;
  /**
   * Drawn between the title and the sellers; the form passes the summary of the home.
   */
  children: ReactNode;
}

/** The end of a contact: whom to call, and what to beware of. */
export const ContactDone = ({ home, sellers, isNew, close, children }: ContactDoneProps) => {
  const { inset, accent } = useRoles();
  // Without a number there is nothing to call, so such a seller gets no button. When none is left,
  // a line saying that they will call takes the place of the buttons.
  const reachable = sellers.filter(({ phone }) => phone);
  return (
    <View style={styles.done} testID="contactDone">
      <RoleText accessibilityLiveRegion="polite" kind="title">
        {isNew ? 'The seller knows about you' : 'You have contacted this seller'}
      </RoleText>
      {children}
      {reachable.map(({ name, phone }) => (
        <PressArea
          key={phone}
          accessibilityLabel={`Call ${name || 'the seller'}, ${phone}`}
          onPress={() => void onCallClick(phone)()}
          style={[styles.seller, { backgroundColor: inset }]}
          testID="callSeller"
        >
          <View style={styles.texts}>
            <RoleText numberOfLines={1}>{name || 'Seller'}</RoleText>
            <RoleText kind="heading" tone="accent">
              {phone}
            </RoleText>
          </View>
          <Phone color={accent} size={22} />
        </PressArea>
      ))}
      {!reachable.length && <RoleText>They will call you on your number.</RoleText>}
      {isNew &&
        AFTER_CONTACT.map(({ name, Offer }) => (
          <Section key={name} name={name} renderFailure={() => null}>
            <Offer close={close} home={home} />
          </Section>
        ))}
      <FraudAlert />
      <PrimaryButton onPress={() => close()} testID="contactClose" title="Done" />
    </View>
  );
};

const styles = StyleSheet.create({
  done: { gap: 16 },
  seller: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
});
