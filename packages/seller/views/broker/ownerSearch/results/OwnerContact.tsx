/*
 * Shows one of two things for a home: a button that asks for the owner's number or, once the store
 * holds the number, a control that calls it. The press only dispatches; number and request state
 * come back through selectors keyed by `property_id`, so each card showing the same home changes
 * with it.
 */
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { callLink, openContact } from '../../../shared/openContact';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { createContactedBroker, type ContactedHome } from '../../brokerOwnerActions';
import { getNumberRequest, getOwnerNumber } from '../../brokerOwnerSubscription';

interface OwnerContactProps {
  /**
   * Sent whole as the body of the request; its `property_id` also finds the answer in the store.
   */
  home: ContactedHome;
  /** No contacts are left. */
  onLimit: () => void;
}

/** The way to an owner: first to their number, then to a call. */
export const OwnerContact = ({ home, onLimit }: OwnerContactProps) => {
  const dispatch = useSellerDispatch();
  const number = useSellerSelector((state) => getOwnerNumber(state, home.property_id));
  const request = useSellerSelector((state) => getNumberRequest(state, home.property_id));

  // A known number wins over any request state, so an owner contacted earlier can be called
  // without spending another contact.
  if (number)
    return (
      <PressArea
        accessibilityLabel={`Call ${number}`}
        onPress={() => void openContact(callLink(number), dispatch)}
        style={[styles.box, styles.call]}
        testID="callOwner"
      >
        <Phone color={ROLES.light.success} size={18} />
        <RoleText kind="button">{number}</RoleText>
      </PressArea>
    );
  // While the request is `asking` the button is busy, and after `failed` it stays below the note
  // for another try. `onLimit` is passed as `onFailure`, so a refusal at the limit is told by the
  // parent and not by this note.
  return (
    <View style={styles.box}>
      {request === 'failed' && (
        <RoleText accessibilityLiveRegion="polite" kind="note" style={styles.failure} tone="danger">
          The number didn’t come. Please try again.
        </RoleText>
      )}
      <PrimaryButton
        isBusy={request === 'asking'}
        onPress={() => dispatch(createContactedBroker({ body: home, onFailure: onLimit }))}
        testID="contactOwner"
        title="Get phone number"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { margin: 16, marginTop: 12 },
  call: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 10,
    minHeight: 48,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ROLES.light.success,
  },
  failure: { marginBottom: 8, textAlign: 'center' },
});
