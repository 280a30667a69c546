/*
 * Asks for a phone number, has it checked and moves on once it is found valid. The button or the
 * keyboard's submit runs check, which stores the number and dispatches the question; the answer
 * comes back as validity in the store. An empty validity means no answer yet, so an old one is
 * wiped when the number changes or is asked about again. A valid answer leads to step 2, another
 * one shows an error.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { Keyboard, StyleSheet, View } from 'react-native';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { isValidPhone } from '@tavreno/common/shared/validation/isValidPhone';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SlideInAnimation } from '../../shared/SlideInAnimation';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { SubBrokerManagementSelectors } from './subBrokerManagement';
import { isSubBrokerValid, setIsSubBrokerValid, setSubBrokerData } from './teamActions';

const { MOBILE_ERROR_TEXT, MOBILE_PLACEHOLDER, NUMBER_NOT_CHECKED, SEND_THEM_CODE, SUB_BROKER_ERROR } =
  SELLER_CONSTANTS;

/** Whom the broker wants in the team. */
export const EnterSubBrokerPhone = ({ onValidate }: { onValidate: (step: number) => void }) => {
  const dispatch = useSellerDispatch();
  const validity = useSellerSelector(SubBrokerManagementSelectors.getValidity);
  const [phone, setPhone] = useState('');
  // The number that was sent for checking. Typing empties it, so the wait ends as soon as the text
  // changes.
  const [asked, setAsked] = useState('');
  const isAnswered = !isEmpty(validity);
  // Both states start as '', so without the test for an empty phone the field would be locked from
  // the start.
  const isBusy = asked === phone && phone !== '' && !isAnswered;
  // An effect event sees the newest onValidate without being a dependency, so a new function from
  // the parent doesn't trigger the step again.
  const goOn = useEffectEvent(() => onValidate(2));
  useEffect(() => {
    if (validity.valid) goOn();
  }, [validity.valid]);

  const change = (typed: string): void => {
    setPhone(typed);
    setAsked('');
    if (isAnswered) dispatch(setIsSubBrokerValid({ validity: {} }));
  };
  const check = (): void => {
    // The button is disabled for a bad number, but the keyboard's submit comes here too, so the
    // test is needed here as well.
    if (!isValidPhone(phone) || isBusy) return;
    setAsked(phone);
    // An old answer would keep isBusy false and leave its error on show while the same number is
    // asked about again.
    if (isAnswered) dispatch(setIsSubBrokerValid({ validity: {} }));
    dispatch(setSubBrokerData({ data: { phone } }));
    dispatch(isSubBrokerValid({ phone }));
    Keyboard.dismiss();
  };

  return (
    <View style={styles.step}>
      <SlideInAnimation animationDelay={150}>
        <FormInput
          autoCapitalize="none"
          disableCountryCodeSelection
          editable={!isBusy}
          errorText={MOBILE_ERROR_TEXT}
          maxlength={10}
          onChangeText={change}
          onSubmitEditing={check}
          placeholder={MOBILE_PLACEHOLDER}
          resourceId="subBrokerPhone"
          restrictInfiniteNumber
          type="tel"
          value={phone}
        />
      </SlideInAnimation>
      {isAnswered && !validity.valid && (
        <View accessibilityLiveRegion="polite" accessibilityRole="alert" style={styles.error}>
          <CircleAlert color={ROLES.light.danger} size={14} />
          <RoleText kind="note" style={styles.words} tone="danger">
            {validity.isUnknown ? NUMBER_NOT_CHECKED : SUB_BROKER_ERROR}
          </RoleText>
        </View>
      )}
      <PrimaryButton
        disabled={!isValidPhone(phone)}
        isBusy={isBusy}
        onPress={check}
        testID="checkSubBroker"
        title={SEND_THEM_CODE}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  step: { rowGap: 16, padding: 16 },
  error: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  words: { flex: 1 },
});
