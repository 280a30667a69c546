/*
 * Edits the payee's PAN as a controlled field whose text lives in the store. Each change is
 * dispatched, comes back through the selector and is judged again, and the result is stored for
 * the form's button.
 */
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { validationMap } from '@tavreno/common/ui/fields/core/fieldRules';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { PAN_KYC_TEST_IDS } from './PAN_KYC_TEST_IDS';
import { PanKycActions } from './PanKycActions';
import { PanKycSelectors } from './PanKycSelectors';

/** The payee's PAN, kept as it is typed. */
export const PanNumberInput = () => {
  const dispatch = useDispatch();
  const field = useRef<FieldControl>(null);
  const pan = useSuiteSelector(PanKycSelectors.getPanNumber);
  const isValid = validationMap('pan')(pan);

  // `void` drops what dispatch returns, which React would otherwise take for a cleanup.
  useEffect(() => void dispatch(PanKycActions.setIsPanFormValid(isValid)), [isValid, dispatch]);

  // The ref keeps its value from the first render: a wrong PAN that is already there shows its
  // error at once, an empty field doesn't.
  const isWrongAtFirst = useRef(pan !== '' && !isValid);
  useEffect(() => {
    if (isWrongAtFirst.current) field.current?.showError();
  }, []);

  return (
    <PocTextInputV2
      ref={field}
      autoCapitalize="characters"
      errorText={otherServicesStrings.pleaseEnterValidPan}
      ignoreValidation={pan === ''}
      onChangeText={(text) => dispatch(PanKycActions.setPanNumber(text))}
      placeholder={otherServicesStrings.enterBeneficiaryPAN}
      resourceId={PAN_KYC_TEST_IDS.PAN_INPUT_FIELD}
      returnKeyType="done"
      type="pan"
      value={pan}
    />
  );
};
