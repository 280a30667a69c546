/*
 * Renders the second card of the home loan form, which holds two kinds of input. Name, age and
 * email stay in local state until save writes them to the store, while gender and isNri are
 * dispatched as soon as they are pressed. On each render both kinds are merged and checked by
 * findPersonalFaults. The resulting faults feed the fields, the CardForm and the validity flag, so
 * what is shown and what is saved rest on one check.
 */
import { useRef, useState } from 'react';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getEmail, getUserName, getUserPhoneNos } from '@tavreno/common/domain/accounts/UserSelectors';
import { otherServicesStrings as texts } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { showServiceHorizontalListErrors } from '../../payrent/bills/payBillsUtils';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { HIStrings } from '../services/HIStrings';
import { ServiceHorizontalList, type ServiceHorizontalListHandle } from '../services/ServiceHorizontalList';
import { CardField, CardForm, inputStyle } from './CardForm';
import { HomeLoanActions as Actions } from './HomeLoanActions';
import { findPersonalFaults, isFaultless } from './homeLoanRules';
import { useFieldFaults } from './useFieldFaults';

/**
 * The key of this card in the homeLoan state. The reducer writes to whichever card it is given, so
 * a wrong key would change another card.
 */
const CARD = 'homeLoanStep2';
/**
 * The shown text is also the value: it is stored as the gender and later sent with the lead.
 */
const GENDERS = [{ value: texts.male }, { value: texts.Female }];
const { accent, quiet, success } = ROLES.light;

/** Who asks. What is known of them stands there already. */
export const PersonalDetailsCard = ({ onContinue }: { onContinue: () => void }) => {
  const dispatch = useDispatch();
  const card = useSuiteSelector(({ homeLoan }) => homeLoan.homeLoanStep2);
  const storedName = useSuiteSelector(getUserName) ?? '';
  const storedEmail = useSuiteSelector(getEmail) ?? '';
  const phone = useSuiteSelector(getUserPhoneNos);
  // The list shows its own error, outside useFieldFaults, and is reached through this handle.
  const genderList = useRef<ServiceHorizontalListHandle>(null);
  // Nothing until it is typed in: a profile may arrive after its login, and an emptied field stays empty.
  const [typedName, setName] = useState<string>();
  // Kept apart from the stored address for the same reason as the name: undefined means untouched,
  // an empty text means cleared.
  const [typedEmail, setEmail] = useState<string>();
  // Read from the store once, on mounting. No profile fills in an age, so there is nothing to wait
  // for.
  const [age, setAge] = useState(card.age);

  // The two operators differ on purpose. With nothing typed, an empty card.name gives way to the
  // profile's name through ||; once the field is cleared, typedName is '' and ?? keeps it, so the
  // profile's name does not jump back in.
  const name = typedName ?? (card.name || storedName);
  // An address that was left out of a complete card stays out.
  const email = typedEmail ?? (card.email || (card.isDataValid ? '' : storedEmail));
  // Trimmed for the check and the store only. The fields show name and email as typed, otherwise a
  // space between two names would vanish while typing.
  const typed = { name: name.trim(), email: email.trim(), age };
  // The typed values come last so that they win over the older ones saved in the card; gender is
  // taken from the card.
  const faults = findPersonalFaults({ ...card, ...typed });
  // The focusInput below goes to the age when a name already stands there, otherwise to the name.
  const { joinField, showFaults, focus } = useFieldFaults(faults);
  const Mark = card.isNri ? CircleCheck : Circle;

  return (
    <CardForm
      faults={faults}
      focusInput={() => focus(name ? 'age' : 'name')}
      onContinue={onContinue}
      save={() => {
        // Saving the fields leaves isDataValid as it was, so the flag needs its own dispatch. Both
        // use values of the same render, and offersQuestion stays empty until the flags of all
        // three cards are true.
        dispatch(Actions.saveHomeLoanStepTwoData(typed));
        dispatch(Actions.updateIsCardDataValid({ card: CARD, isDataValid: isFaultless(faults) }));
      }}
      showFaults={() => {
        // Two calls, because the text fields and the gender list show their errors by different
        // means. An empty gender is passed as null.
        showFaults();
        showServiceHorizontalListErrors([{ ref: genderList, prop: card.gender || null }]);
      }}
      testID="personal_details"
    >
      <FormInput
        {...joinField('name', name)}
        inputStyle={inputStyle}
        maxlength={60}
        onChangeText={setName}
        placeholder={HIStrings.YOUR_FULL_NAME}
        textContentType="name"
      />
      <FormInput
        {...joinField('age', age)}
        inputStyle={inputStyle}
        maxlength={2}
        onChangeText={setAge}
        placeholder={texts.yourAge}
        type="number"
      />
      <CardField name="gender">
        <ServiceHorizontalList
          ref={genderList}
          data={GENDERS}
          errorText={texts.selectAGender}
          heading={texts.yourGender}
          isSelected={card.gender}
          itemChangedCb={({ value }) =>
            dispatch(Actions.updateGridListValue({ card: CARD, field: 'gender', value }))
          }
          testID="home_loan_gender"
        />
      </CardField>
      {phone !== '' && (
        <View style={styles.phone}>
          <View style={styles.number}>
            <RoleText kind="note" tone="quiet">
              {texts.yourMobileNos}
            </RoleText>
            <RoleText style={inputStyle}>{phone}</RoleText>
          </View>
          <BadgeCheck color={success} size={16} />
          <RoleText kind="note" tone="success">
            {texts.verified}
          </RoleText>
        </View>
      )}
      <CardField name="email">
        <FormInput
          {...joinField('email', email)}
          inputStyle={inputStyle}
          maxlength={100}
          onChangeText={setEmail}
          placeholder={texts.yourEmailAddressOptional}
          type="mail"
        />
      </CardField>
      <PressArea
        accessibilityRole="checkbox"
        accessibilityState={{ checked: card.isNri }}
        activeOpacity={0.6}
        onPress={() => dispatch(Actions.toggleNri())}
        style={styles.nri}
        testID="home_loan_nri"
      >
        <Mark color={card.isNri ? accent : quiet} size={16} />
        <RoleText>{texts.iAmNRI}</RoleText>
      </PressArea>
    </CardForm>
  );
};

const styles = StyleSheet.create({
  phone: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  number: { flex: 1, gap: 4 },
  nri: { flexDirection: 'row', alignItems: 'center', gap: 10, minWidth: 72, height: 40 },
});
