/*
 * Dispatches a reset of the self-transfer check when the payee's details or the payer's name
 * change. The payee is compared by reference, which works because its selector is memoized.
 */
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { POCSelectors } from '../state/POCSelectors';
import { ValidateTransfersActions } from '../state/ValidateTransfersActions';

/** The verdict about a payee goes with the payee, and with the payer's name. */
export const useResetSelfTransferCheck = (): void => {
  const dispatch = useStore().dispatch as unknown as Dispatch<SuiteState>;
  const payee = useSuiteSelector(POCSelectors.getBeneficiaryDetails);
  const payer = useSuiteSelector(POCSelectors.getTenantName);
  const judged = useRef<{ payee?: object; payer?: string }>({});
  useEffect(() => {
    // The ref starts empty while the payer is a string, so the first run resets too. After that,
    // an effect run with the same pair does nothing.
    if (judged.current.payee === payee && judged.current.payer === payer) return;
    judged.current = { payee, payer };
    dispatch(ValidateTransfersActions.debouncedResetData());
  }, [dispatch, payee, payer]);
};
