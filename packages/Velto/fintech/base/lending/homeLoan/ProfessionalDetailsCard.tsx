/*
 * Renders the third card of the home loan form, on income, running instalments and employer. The
 * three typed fields stay in local state until save, while the profession goes to the store at
 * once, because it decides whether the company field is shown and required. On each render the
 * typed values are laid over the stored card and checked by findProfessionalFaults, whose result
 * serves the fields, the CardForm and the saved validity flag.
 */
import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { otherServicesStrings as texts } from '@tavreno/common/shared/strings/otherServicesStrings';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { showServiceHorizontalListErrors } from '../../payrent/bills/payBillsUtils';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { ServiceHorizontalList, type ServiceHorizontalListHandle } from '../services/ServiceHorizontalList';
import { CardField, CardForm, inputStyle } from './CardForm';
import { HomeLoanActions as Actions } from './HomeLoanActions';
import { findProfessionalFaults, isEmployed, isFaultless, PROFESSIONS } from './homeLoanRules';
import { useFieldFaults } from './useFieldFaults';

/**
 * The key under which the reducer finds this card; the profession and the validity flag are both
 * written through it.
 */
const CARD = 'homeLoanStep3';

/** What the person lives on. */
export const ProfessionalDetailsCard = ({ onContinue }: { onContinue: () => void }) => {
  const dispatch = useDispatch();
  const card = useSuiteSelector(({ homeLoan }) => homeLoan.homeLoanStep3);
  const professionList = useRef<ServiceHorizontalListHandle>(null);
  // Amounts are held as typed text and become numbers through amountOf only when they are checked
  // or a request body is built.
  const [monthlyIncome, setIncome] = useState(card.monthlyIncome);
  // The stored value may be undefined, but the field works with text. Left empty it is no fault,
  // and the requests send it as 0.
  const [existingEmi, setEmi] = useState(card.existingEmi ?? '');
  // Held here and not in the field, so the name survives when another profession hides the field
  // and returns when it is shown again.
  const [currentCompany, setCompany] = useState(card.currentCompany);

  const typed = { monthlyIncome, existingEmi, currentCompany };
  // The profession comes from the card and the rest from typed, so picking another profession
  // changes at once whether a missing company is a fault.
  const faults = findProfessionalFaults({ ...card, ...typed });
  const { joinField, showFaults } = useFieldFaults(faults);

  return (
    <CardForm
      buttonTitle={texts.findBestOffers}
      faults={faults}
      onContinue={onContinue}
      save={() => {
        // The fields go first and the flag second, since saving fields does not touch isDataValid.
        // A card saved with faults is marked incomplete, which keeps offersQuestion empty.
        dispatch(Actions.saveHomeLoanStepThreeData(typed));
        dispatch(Actions.updateIsCardDataValid({ card: CARD, isDataValid: isFaultless(faults) }));
      }}
      showFaults={() => {
        // The profession list lies outside useFieldFaults and needs its own call; an unchosen
        // profession is passed as null.
        showFaults();
        showServiceHorizontalListErrors([{ ref: professionList, prop: card.professionType || null }]);
      }}
      testID="professional_details"
    >
      <ServiceHorizontalList
        ref={professionList}
        data={PROFESSIONS.map((value) => ({ value }))}
        errorText={texts.selectAProfession}
        heading={texts.selectYourProfessionType}
        isSelected={card.professionType}
        itemChangedCb={({ value }) =>
          dispatch(Actions.updateGridListValue({ card: CARD, field: 'professionType', value }))
        }
        testID="home_loan_profession"
      />
      <CardField name="monthlyIncome">
        <FormInput
          {...joinField('monthlyIncome', monthlyIncome)}
          inputStyle={inputStyle}
          maxlength={14}
          onChangeText={setIncome}
          placeholder={texts.yourMonthlyIncome}
          type="price"
        />
      </CardField>
      <CardField name="existingEmi">
        <FormInput
          {...joinField('existingEmi', existingEmi)}
          inputStyle={inputStyle}
          maxlength={14}
          onChangeText={setEmi}
          placeholder={texts.existingEMiAmount}
          type="price"
        />
      </CardField>
      {isEmployed(card.professionType) && (
        <CardField name="currentCompany">
          <FormInput
            {...joinField('currentCompany', currentCompany)}
            inputStyle={inputStyle}
            maxlength={100}
            onChangeText={setCompany}
            placeholder={texts.yourCompanyName}
          />
        </CardField>
      )}
    </CardForm>
  );
};
