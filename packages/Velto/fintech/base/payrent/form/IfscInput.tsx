/*
 * Takes the bank code from the keyboard or the store, cleans it and has it looked up as soon as it
 * is valid. Code, status and address live in the store, so the field only shows them and
 * dispatches changes. Typing goes through `change`, while the lookup hangs on an effect, which is
 * why a code set from outside the field is looked up as well.
 */
import { useEffect, type Ref } from 'react';
import { useDispatch } from 'react-redux';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { validationMap } from '@tavreno/common/ui/fields/core/fieldRules';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { FENDLOW_FORM_TEST_IDS } from '../shared/FENDLOW_FORM_TEST_IDS';
import { updateIfscData, verfiyIfscReq } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { initialIfscData } from '../state/pocReducer';

/**
 * Cuts off surplus input, and tells a shortened code from a whole one in `change`.
 */
const IFSC_LENGTH = 11;

/**
 * Spaces go before the cut, so they don't use up any of the 11 places: "abcd 0123456" has 12
 * characters and still comes out whole as "ABCD0123456".
 */
const cleanCode = (typed: string): string => typed.replace(/\s/g, '').toUpperCase().slice(0, IFSC_LENGTH);

interface IfscInputProps {
  ref?: Ref<FieldControl>;
  onSubmitEditing?: () => void;
  editable?: boolean;
}

/** The code of the payee's bank. Once it is whole it is looked up, and bank and branch stand under it. */
export const IfscInput = ({ ref, onSubmitEditing, editable }: IfscInputProps) => {
  const dispatch = useDispatch();
  const { code, status, address } = useSuiteSelector(POCSelectors.getIfscData);

  // Also a code that came from elsewhere. One that has been looked up isn't asked about again.
  const isUnknown = status === reqStatus.init && validationMap('newValidIfsc')(code);
  // Runs again when the code changes while its status is still the initial one. Once the status
  // moves on, `isUnknown` turns false and no second request is sent.
  useEffect(() => {
    if (isUnknown) dispatch(verfiyIfscReq({ ifscCode: code }));
  }, [dispatch, isUnknown, code]);

  const change = (typed: string): void => {
    const next = cleanCode(typed);
    // Typing a space or a twelfth character can leave the cleaned code as it was. Returning here
    // keeps the lookup's result from being touched for nothing.
    if (next === code) return;
    const wasVerified = status === reqStatus.success;
    // Deleting one character of a verified code leaves 10, so the lookup data is replaced by fresh
    // data with the error status and the shorter code. An emptied field isn't treated as an error,
    // and neither is another code of 11 characters; these only send the new code.
    const isCut = wasVerified && next !== '' && next.length !== IFSC_LENGTH;
    dispatch(updateIfscData(isCut ? initialIfscData(reqStatus.error, next) : { code: next }));
  };

  return (
    <PocTextInputV2
      ref={ref}
      address={address}
      autoCapitalize="characters"
      blurOnSubmit={false}
      editable={editable}
      errorText={otherServicesStrings.enterValidIfsc}
      ignoreValidation={code === ''}
      onChangeText={change}
      onRetry={() => dispatch(verfiyIfscReq({ ifscCode: code }))}
      onSubmitEditing={onSubmitEditing}
      placeholder={otherServicesStrings.ifscCode}
      resourceId={FENDLOW_FORM_TEST_IDS.RP_IFSC_INPUT}
      returnKeyType="next"
      status={status}
      type="ifsc"
      value={code}
    />
  );
};
