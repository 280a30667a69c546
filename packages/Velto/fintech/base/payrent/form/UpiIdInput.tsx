/*
 * Takes a UPI id, keeps it in the store without blanks and has it looked up there, so the field
 * shows the status and the owner's name that come back. Blur, submit and a pause in typing can
 * each start the look-up, but only for a well-formed id whose status is still the initial one. The
 * endings that it suggests reach the text input through a context.
 */
import { use, useEffect, type Ref } from 'react';
import { useDispatch } from 'react-redux';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { validationMap } from '@tavreno/common/ui/fields/core/fieldRules';
import { SuggestionSourceContext, type SuggestionSource } from '@tavreno/common/ui/fields/core/suggestions';
import { PocTextInputV2 } from '@tavreno/common/ui/fields/PocTextInputV2';
import { getUpiSuggestionsExp } from '../../shared/selectors/experiments';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { updateUpiInputValue, verifyUpiReq } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';

/**
 * Remote configuration, hence unknown: the group may be absent, and the reader below checks the
 * shape.
 */
const getDynamicUpiSuggestions = (state: SuiteState): unknown =>
  POCSelectors.getConfigGroupData(state).RentPayConfig?.DynamicUpiSuggestions;

/** Nobody knows where an id ends: "a@okh" could be one. */
const TYPING_ENDED = 1200;

/** The ends of ids that the field offers: the app's own, or by an experiment those that the back end knows. */
const useSuggestionSource = (): SuggestionSource => {
  const usual = use(SuggestionSourceContext);
  const isDynamic = useSuiteSelector(getUpiSuggestionsExp);
  const { upiHandles } = fieldsOf(useSuiteSelector(getDynamicUpiSuggestions));
  // Stands after all the hooks, which must run in the same order on each render even if the
  // experiment is off.
  if (!isDynamic) return usual;
  // Only the UPI endings are replaced; the other suggestions stay. Anything but an array gives an
  // empty list, not the usual endings, and entries without text are dropped.
  return { ...usual, upiHandles: Array.isArray(upiHandles) ? upiHandles.map(textOf).filter(Boolean) : [] };
};

interface UpiIdInputProps {
  ref?: Ref<FieldControl>;
  onUpiChangeSubmitEditing: () => void;
}

/** The payee's UPI id. It is looked up when the payer goes on or pauses, and its owner's name stands under it. */
export const UpiIdInput = ({ ref, onUpiChangeSubmitEditing }: UpiIdInputProps) => {
  const dispatch = useDispatch();
  const source = useSuggestionSource();
  const typed = useSuiteSelector(POCSelectors.getUpiInputValue);
  const { status, upiName } = useSuiteSelector(POCSelectors.getUpiData);

  // Checks the form of the id only. It also picks the error: a well-formed id that failed gets the
  // look-up's message, a malformed one is called incorrect.
  const isId = validationMap('upi')(typed);
  // Once the status has left init, neither the timer nor blur or submit asks again; a repeat is
  // left to onRetry.
  const isUnknown = status === reqStatus.init && isId;
  const verify = (): void => {
    if (isUnknown) dispatch(verifyUpiReq({ upiId: typed }));
  };
  // Each change of the id clears the old timer and starts another, so letters typed less than 1200
  // ms apart lead to one request for the last text. A look-up started by blur or submit that moves
  // the status on also cancels the waiting timer.
  useEffect(() => {
    if (!isUnknown) return undefined;
    const timer = setTimeout(() => dispatch(verifyUpiReq({ upiId: typed })), TYPING_ENDED);
    return () => clearTimeout(timer);
  }, [dispatch, isUnknown, typed]);

  return (
    <SuggestionSourceContext value={source}>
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
          // The look-up is dispatched before the parent's handler, which runs whether or not the
          // id is well formed.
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
    </SuggestionSourceContext>
  );
};
