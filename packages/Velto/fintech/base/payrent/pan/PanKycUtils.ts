import type { Action } from 'redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { addRupeeSymbol } from '@tavreno/common/shared/format/amountText';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';
import type { SuiteState } from '../../shared/state/SuiteState';
import type { PocPaymentFlow } from '../state/pocPaymentFlows';
import { getCheckBeneficiaryPanVerifiedBody, getKeyFromAccountInformation } from './panAccount';
import { PanKycActions, panKycViews, type PanKycView } from './PanKycActions';
import { PanKycSelectors } from './PanKycSelectors';
import { mayBePaid, panStatuses, type PanAnswer } from './panStatus';

const IMAGES = imageRegistry({
  secure: () => require('../../assets/img/payrent/pan/secure.webp'),
  quick: () => require('../../assets/img/payrent/pan/quick.webp'),
  discount: () => require('../../assets/img/payrent/pan/discount.webp'),
});

interface Benefit {
  readonly title: string;
  readonly imageUrl: number;
}

/** What a thunk of the store reads. */
const read = <Value>(dispatch: Dispatch, select: (state: SuiteState) => Value): Value =>
  dispatch((_dispatch, getState) => select(getState() as SuiteState));

const verdictOf = ({ panStatus }: PanAnswer): PanKycView | undefined => {
  if (mayBePaid(panStatus)) return panKycViews.success;
  return panStatus === panStatuses.FAILED ? panKycViews.failure : undefined;
};

export const PanKycUtils = {
  /**
   * Whether the payment may go on. If not, the sheet has taken over, unless the back end couldn't be asked: nobody is paid
   * unchecked, but no PAN is asked for that may not be needed.
   */
  triggerPanKycVerification: async (paymentFlow: PocPaymentFlow, dispatch: Dispatch): Promise<boolean> => {
    const { accountInformation } = read(dispatch, (state) =>
      getCheckBeneficiaryPanVerifiedBody(state, paymentFlow),
    );
    const key = getKeyFromAccountInformation(accountInformation);
    const known = read(dispatch, (state) => PanKycSelectors.getPanKycVerificationStatus(state, key));
    if (known?.panStatus === panStatuses.VERIFIED) return true;
    // A look at the PAN would take the place of this request.
    dispatch(PanKycActions.setIsCheckingPanVerificationStatus(false));
    try {
      const { data } = await createPromiseDispatch(PanKycActions.checkBeneficiaryPanVerified, dispatch, {
        paymentFlow,
      });
      if (mayBePaid(data.panStatus)) return true;
      dispatch(PanKycActions.openPanKyc({ key, status: data.panStatus }));
    } catch {
      // Whoever asked tells the payer.
    }
    return false;
  },

  /** One look at a PAN that is being verified. Without a verdict the sheet waits on. */
  showPanKycVerificationStatusOnApiResponse: (
    _error: unknown,
    answer: PanAnswer | null,
    dispatch: Dispatch,
  ): void => {
    const view = answer ? verdictOf(answer) : undefined;
    // The payer may have closed the sheet meanwhile.
    if (view === undefined || !read(dispatch, PanKycSelectors.getIsCheckingPanVerificationStatus)) return;
    dispatch(PanKycActions.setIsCheckingPanVerificationStatus(false));
    dispatch(PanKycActions.setPanKycComponentCounter(view));
  },

  closePanKycModal: ({ dispatch }: { dispatch: (action: Action) => unknown }): void => {
    dispatch(PanKycActions.closePanKyc());
  },

  checkIfPanVerificationTrailsExhausted: (attemptNumber: number, trialLimit: number): boolean =>
    attemptNumber > trialLimit,

  benefits: (discountValue: number): Benefit[] => [
    { title: 'Safer payments', imageUrl: IMAGES.secure },
    { title: 'Quicker payouts', imageUrl: IMAGES.quick },
    ...(discountValue > 0
      ? [{ title: `${addRupeeSymbol(String(discountValue), false)} off`, imageUrl: IMAGES.discount }]
      : []),
  ],
};
