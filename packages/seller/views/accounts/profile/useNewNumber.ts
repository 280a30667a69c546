import { useState } from 'react';
import { checkValuePresentInSystem } from '@tavreno/common/domain/accounts/accountActions';
import { useAttempt } from '@tavreno/common/domain/accounts/useAttempt';
import { LOGIN_CONSTANTS } from '@tavreno/common/shared/constants/LOGIN_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';

interface Proof {
  phone: string;
  otp: string;
}

const NUMBER_LENGTH = 10;
const doNothing = (): void => {};

/** A number that somebody types in place of their own: it counts once they have its code. */
export const useNewNumber = (stored: string, profileType: string) => {
  const dispatch = useSellerDispatch();
  const [phone, setPhone] = useState(stored);
  const [proof, setProof] = useState<Proof>();
  const [fault, setFault] = useState<'taken' | 'unverified'>();
  const [isAsking, begin] = useAttempt();
  const isVerified = phone === proof?.phone;
  const isKnown = phone === stored || isVerified;

  return {
    phone,
    fault,
    isAsking,
    isKnown,
    isVerified,
    canBeVerified: phone.length === NUMBER_LENGTH && !isKnown && fault !== 'taken',
    /** Goes with what is saved. */
    phone_params: isVerified && phone !== stored ? proof : undefined,

    change: (typed: string): void => {
      setPhone(typed);
      const isKnownAgain = typed === stored || typed === proof?.phone;
      setFault((last) => (last === 'unverified' && !isKnownAgain ? last : undefined));
    },
    /** A number that is somebody else's stays that. */
    markUnverified: (): void => setFault((last) => last ?? 'unverified'),
    markTaken: (): void => setFault('taken'),

    /** Leads to the screen that takes the code, unless the number is somebody else’s. */
    verify: (): void => {
      const end = begin();
      if (!end) return;
      dispatch(
        checkValuePresentInSystem({
          phoneNo: phone,
          source: LOGIN_CONSTANTS.EDIT_PROFILE,
          profileType,
          verificationFailed: () => end(() => setFault('taken')),
          markVerifySuccess: (otp) => {
            setProof({ phone, otp });
            setFault(undefined);
          },
          onOtpSent: () => end(doNothing),
        }),
      );
    },
  };
};
