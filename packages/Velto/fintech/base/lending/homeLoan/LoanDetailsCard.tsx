import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { otherServicesStrings as texts } from '@tavreno/common/shared/strings/otherServicesStrings';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { showServiceHorizontalListErrors } from '../../payrent/bills/payBillsUtils';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { ServiceHorizontalList, type ServiceHorizontalListHandle } from '../services/ServiceHorizontalList';
import { CardForm, inputStyle } from './CardForm';
import { HomeLoanActions as Actions } from './HomeLoanActions';
import { amountOf, findLoanFaults, isFaultless } from './homeLoanRules';
import { homeLoanStrings } from './homeLoanStrings';
import { useFieldFaults } from './useFieldFaults';

const CARD = 'homeLoanStep1';
const OTHER = 'other';
const ANSWERS = [{ value: texts.yes }, { value: texts.no }];

/** What the loan is for. */
export const LoanDetailsCard = ({ onContinue }: { onContinue: () => void }) => {
  const dispatch = useDispatch();
  const cities = useSuiteSelector(({ homeLoan }) => homeLoan.cities);
  const card = useSuiteSelector(({ homeLoan }) => homeLoan.homeLoanStep1);
  const [amount, setAmount] = useState(() => numberWithCommas(card.loanAmount));
  const [pinCode, setPinCode] = useState(() => String(card.pinCode ?? ''));
  const cityList = useRef<ServiceHorizontalListHandle>(null);
  const answerList = useRef<ServiceHorizontalListHandle>(null);

  const { city, propertyIdentified } = card;
  const hasHome = propertyIdentified === texts.yes;
  const isOtherCity = !cities.length || (city !== null && !cities.includes(city));
  const typed = { loanAmount: amountOf(amount), pinCode: hasHome && pinCode ? Number(pinCode) : null };
  const faults = findLoanFaults({ ...card, ...typed });
  const { joinField, showFaults } = useFieldFaults(faults);

  const choose = (field: 'city' | 'propertyIdentified', value: string): void =>
    void dispatch(Actions.updateGridListValue({ card: CARD, field, value }));

  return (
    <CardForm
      faults={faults}
      onContinue={onContinue}
      save={() => {
        dispatch(Actions.saveHomeLoanStepOneData(typed));
        dispatch(Actions.updateIsCardDataValid({ card: CARD, isDataValid: isFaultless(faults) }));
      }}
      showFaults={() => {
        showFaults();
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
        <ServiceHorizontalList
          ref={cityList}
          data={[...cities.map((value) => ({ value })), { value: OTHER, label: homeLoanStrings.otherCity }]}
          errorText={texts.oopsForgotCity}
          heading={texts.selectCity}
          isSelected={isOtherCity ? OTHER : city}
          itemChangedCb={({ value }) => choose('city', value === OTHER ? '' : value)}
          testID="home_loan_city"
        />
      )}
      {isOtherCity && (
        <FormInput
          {...joinField('city', city ?? '')}
          inputStyle={inputStyle}
          maxlength={50}
          onChangeText={(text) => choose('city', text)}
          placeholder={cities.length ? texts.enterOtherCity : texts.enterCityName}
        />
      )}
      <ServiceHorizontalList
        ref={answerList}
        data={ANSWERS}
        errorText={texts.pleaseMentionPropertyAlreadySelected}
        heading={texts.haveYouShorlistedProperty}
        isSelected={propertyIdentified}
        itemChangedCb={({ value }) => choose('propertyIdentified', value)}
        testID="home_loan_identified"
      />
      {hasHome && (
        <FormInput
          {...joinField('pinCode', pinCode)}
          inputStyle={inputStyle}
          maxlength={6}
          onChangeText={setPinCode}
          placeholder={homeLoanStrings.pinCode}
          type="number"
        />
      )}
    </CardForm>
  );
};
