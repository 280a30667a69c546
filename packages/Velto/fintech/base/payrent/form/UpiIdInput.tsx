import { useEffect, type Ref } from 'react';
import { useDispatch } from 'react-redux';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { validationMap } from '@tavreno/common/ui/fields/core/fieldRules';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { updateUpiInputValue, verifyUpiReq } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';

/** Nobody knows where an id ends: "a@okh" could be one. */
const TYPING_ENDED = 1200;

interface UpiIdInputProps {
  ref?: Ref<FieldControl>;
  onUpiChangeSubmitEditing: () => void;
}

/** The payee's UPI id. It is looked up when the payer goes on or pauses, and its owner's name stands under it. */
export const UpiIdInput = ({ ref, onUpiChangeSubmitEditing }: UpiIdInputProps) => {
  const dispatch = useDispatch();
  const typed = useSuiteSelector(POCSelectors.getUpiInputValue);
  const { status, upiName } = useSuiteSelector(POCSelectors.getUpiData);

  const isId = validationMap('upi')(typed);
  const isUnknown = status === reqStatus.init && isId;
  const verify = (): void => {
    if (isUnknown) dispatch(verifyUpiReq({ upiId: typed }));
  };
  useEffect(() => {
    if (!isUnknown) return undefined;
    const timer = setTimeout(() => dispatch(verifyUpiReq({ upiId: typed })), TYPING_ENDED);
    return () => clearTimeout(timer);
  }, [dispatch, isUnknown, typed]);

  return (
    <PocTextInputV2
      ref={ref}
      address={upiName}
      autoCapitalize="none"
      blurOnSubmit={false}
      // It may be the connection that failed, and not the payee.
      errorText={isId ? otherServicesStrings.upiValidationError : otherServicesStrings.inCorrectUpi}
      ignoreValidation={typed === ''}
      keyboardType="email-address"
      onBlur={verify}
      onChangeText={(text) => dispatch(updateUpiInputValue(text.replace(/\s/g, '')))}
      onRetry={() => dispatch(verifyUpiReq({ upiId: typed }))}
      onSubmitEditing={() => {
        verify();
        onUpiChangeSubmitEditing();
      }}
      placeholder={otherServicesStrings.beneficiaryUPIid}
      resourceId="rp_upi_input"
      returnKeyType="next"
      showSuggestion
      status={status}
      type="upi"
      value={typed}
    />
  );
};
