import type { UnknownAction } from 'redux';
import { reqStatus } from '@tavreno/common/shared/constants/requestStates';
import { inComponentKeys } from '../state/formComponents';
import type { PayrentState } from '../state/PayrentState';
import { initialIfscData } from '../state/pocReducer';
import { POCActions } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import type { IfscData, UpiData } from '../state/pocTypes';
import type { Payee } from './EditFlowActions';

type Dispatch = (action: UnknownAction) => unknown;

const { landlordName: component, name: key } = inComponentKeys;

const nameOf = (value: string) =>
  POCActions.updateInputValue({ component, key, value, isValid: value !== '' });

const numberOf = (accountNumber: string) => [
  POCActions.updateAccountNos(accountNumber),
  POCActions.updateReEnterAccountNos(accountNumber),
];

/** Makes room for another payee: nothing of the last one stays behind. */
export const emptyPayee = (dispatch: Dispatch): void =>
  [
    POCActions.changeAccountType(false),
    POCActions.clearUPIData(),
    ...numberOf(''),
    POCActions.updateIfscData(initialIfscData()),
    nameOf(''),
  ].forEach(dispatch);

/** Puts a payee into the form and has the account looked up. One who was just paid by UPI needs no look. */
export const fillInPayee = (
  dispatch: Dispatch,
  { landlordName = '', upi, accountNumber, ifscCode }: Payee,
  isKnown = false,
): void => {
  emptyPayee(dispatch);
  dispatch(nameOf(landlordName));
  if (upi) {
    dispatch(POCActions.changeAccountType(true));
    dispatch(
      isKnown
        ? POCActions.verifyUpiSuccess({ upiId: upi, upiName: landlordName, status: reqStatus.success })
        : POCActions.verifyUpiReq({ upiId: upi }),
    );
    return;
  }
  numberOf(accountNumber ?? '').forEach(dispatch);
  if (ifscCode) dispatch(POCActions.verfiyIfscReq({ ifscCode }));
};

/** All that the form knows of its payee. */
export interface FilledPayee {
  readonly landlordName: string;
  readonly isUpi: boolean;
  readonly accountNumber: string;
  readonly upiData: UpiData;
  readonly ifscData: IfscData;
}

export const readFilledPayee = (state: PayrentState): FilledPayee => ({
  landlordName: POCSelectors.getLandlordName(state),
  isUpi: POCSelectors.getIsUpiValid(state),
  accountNumber: POCSelectors.getAcctNumber(state),
  upiData: POCSelectors.getUpiData(state),
  ifscData: POCSelectors.getIfscData(state),
});

/** Brings a payee back as they were. Only a look-up that was still under way is begun anew: its answer got lost. */
export const bringPayeeBack = (dispatch: Dispatch, before: FilledPayee): void => {
  const { landlordName, isUpi, accountNumber, upiData, ifscData } = before;
  emptyPayee(dispatch);
  dispatch(nameOf(landlordName));
  dispatch(POCActions.changeAccountType(isUpi));
  numberOf(accountNumber).forEach(dispatch);
  if (upiData.upiId)
    dispatch(
      upiData.status === reqStatus.pending
        ? POCActions.verifyUpiReq({ upiId: upiData.upiId })
        : POCActions.verifyUpiSuccess(upiData),
    );
  if (ifscData.code)
    dispatch(
      ifscData.status === reqStatus.pending
        ? POCActions.verfiyIfscReq({ ifscCode: ifscData.code })
        : POCActions.verfiyIfscSuccess(ifscData),
    );
};
