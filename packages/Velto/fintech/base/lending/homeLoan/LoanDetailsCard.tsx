/*
 * Asks for the amount, the city and, once a home has been found, its pin code. The amount and pin
 * code are typed into local state and reach the store when CardForm calls save, while the city and
 * the yes or no are stored at each change. Every render joins both into one set of values and
 * looks for faults in it; by these CardForm decides whether to go on.
 */
import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { otherServicesStrings as texts } from '@tavreno/common/shared/strings/otherServicesStrings';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { showServiceHorizontalListErrors } from '../../payrent/bills/payBillsUtils';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { ServiceHorizontalList, type ServiceHorizontalListHandle } from '../services/ServiceHorizontalList';
import { CardField, CardForm, inputStyle } from './CardForm';
import { HomeLoanActions as Actions } from './HomeLoanActions';
import { amountOf, findLoanFaults, isFaultless } from './homeLoanRules';
import { homeLoanStrings } from './homeLoanStrings';
import { useFieldFaults } from './useFieldFaults';

const CARD = 'homeLoanStep1';
/**
 * Marks the extra choice in the list and is not stored as a city: choosing it stores an empty
 * text.
 */
const OTHER = 'other';
/**
 * The shown text is also the stored value, and hasHome compares it with texts.yes, so both must
 * come from the same strings.
 */
const ANSWERS = [{ value: texts.yes }, { value: texts.no }];

/** What the loan is for. */
export const LoanDetailsCard = ({ onContinue }: { onContinue: () => void }) => {
  const dispatch = useDispatch();
  const cities = useSuiteSelector(({ homeLoan }) => homeLoan.cities);
  const card = useSuiteSelector(({ homeLoan }) => homeLoan.homeLoanStep1);
  // Starts from the stored amount and then goes its own way: a later change in the store doesn't
  // show until the card mounts again. The text keeps its commas, and amountOf reads the amount
  // from it.
  const [amount, setAmount] = useState(() => numberWithCommas(card.loanAmount));
  const [pinCode, setPinCode] = useState(() => String(card.pinCode ?? ''));
  const cityList = useRef<ServiceHorizontalListHandle>(null);
  const answerList = useRef<ServiceHorizontalListHandle>(null);

  const { city, propertyIdentified } = card;
  const hasHome = propertyIdentified === texts.yes;
  // Its name may begin like that of a listed one.
  const [isCityTyped, setCityTyped] = useState(city !== null && !cities.includes(city));
  // With no list to choose from, the text field is the only way to give a city. A card that mounts
  // again with an empty or unlisted city starts as typed; one with null, where nothing was chosen
  // yet, doesn't.
  const isOtherCity = !cities.length || isCityTyped;
  // After yes, '400001' becomes 400001. After no it is null, though the text stays in local state
  // and returns with the next yes. An empty text gives null too, not the 0 that Number('') would
  // make.
  const typed = { loanAmount: amountOf(amount), pinCode: hasHome && pinCode ? Number(pinCode) : null };
  // The typed values come last, so they win over the stored ones and the faults are those of what
  // is on the screen, saved or not.
  const faults = findLoanFaults({ ...card, ...typed });
  const { joinField, showFaults } = useFieldFaults(faults);

  const choose = (field: 'city' | 'propertyIdentified', value: string): void =>
    void dispatch(Actions.updateGridListValue({ card: CARD, field, value }));

  // The amount needs no CardField: CardForm scrolls to 0 for a fault whose place it doesn't know,
  // and the amount stands at the top. A field further down needs one to be scrolled to.
  return (
    <CardForm
      faults={faults}
      onContinue={onContinue}
      save={() => {
        dispatch(Actions.saveHomeLoanStepOneData(typed));
        // CardForm also hands save to the step card as onSavePress, so the validity is worked out
        // here and not taken for granted.
        dispatch(Actions.updateIsCardDataValid({ card: CARD, isDataValid: isFaultless(faults) }));
      }}
      showFaults={() => {
        showFaults();
        // The lists don't go through joinField, so their errors are called up by their refs, each
        // with the value now chosen.
        showServiceHorizontalListErrors([
          { ref: cityList, prop: city },
          { ref: answerList, prop: propertyIdentified },
        ]);
      }}
      testID="loan_details"
    >
      <FormInput
        {...joinField('loanAmount', amount)}
        inputStyle={inputStyle}
        maxlength={14}
        onChangeText={setAmount}
        placeholder={texts.propertyAmount}
        type="price"
      />
      {cities.length > 0 && (
        <CardField name="city">
          <ServiceHorizontalList
            ref={cityList}
            data={[...cities.map((value) => ({ value })), { value: OTHER, label: homeLoanStrings.otherCity }]}
            errorText={texts.oopsForgotCity}
            heading={texts.selectCity}
            isSelected={isOtherCity ? OTHER : city}
            itemChangedCb={({ value }) => {
              setCityTyped(value === OTHER);
              // Other clears the city, so that a name chosen before doesn't turn up in the text
              // field.
              choose('city', value === OTHER ? '' : value);
            }}
            testID="home_loan_city"
          />
        </CardField>
      )}
      {isOtherCity && (
        <FormInput
          {...joinField('city', city ?? '')}
          inputStyle={inputStyle}
          maxlength={50}
          onChangeText={(text) => {
            // Matters when the field is open for want of a list: if the cities arrive later, the
            // field stays with what was typed.
            setCityTyped(true);
            choose('city', text);
          }}
          placeholder={cities.length ? texts.enterOtherCity : texts.enterCityName}
        />
      )}
      <CardField name="propertyIdentified">
        <ServiceHorizontalList
          ref={answerList}
          data={ANSWERS}
          errorText={texts.pleaseMentionPropertyAlreadySelected}
          heading={texts.haveYouShorlistedProperty}
          isSelected={propertyIdentified}
          itemChangedCb={({ value }) => choose('propertyIdentified', value)}
          testID="home_loan_identified"
        />
      </CardField>
      {hasHome && (
        <CardField name="pinCode">
          <FormInput
            {...joinField('pinCode', pinCode)}
            inputStyle={inputStyle}
            maxlength={6}
            onChangeText={setPinCode}
            placeholder={homeLoanStrings.pinCode}
            type="number"
          />
        </CardField>
      )}
    </CardForm>
  );
};
