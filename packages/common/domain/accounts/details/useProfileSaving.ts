/*
 * Stores a changed name or address directly, and a changed number in two stages: first the code is
 * asked for, then number and code are stored together. Each stage begins an attempt of its own and
 * passes its follow-up to that attempt's end, so one has to be over before the next can begin.
 */
import { useDispatch } from 'react-redux';
import { LOGIN_CONSTANTS } from '../../../shared/constants/LOGIN_CONSTANTS';
import { COLLECT_USER_INFO } from '../../../shared/strings/formStrings';
import { checkValuePresentInSystem, editProfileInfo, updateProfile } from '../accountActions';
import { useAttempt } from '../useAttempt';

interface ProfileSavingOptions {
  profileType: string;
  /** Somebody else has the new number. */
  onNumberTaken: () => void;
  onSaved: () => void;
}

interface Changes {
  name?: string;
  email?: string;
  phone?: string;
}

const doNothing = (): void => {};

/** Stores what a person has changed of themselves. A new number is theirs once they have its code. */
export const useProfileSaving = ({ profileType, onNumberTaken, onSaved }: ProfileSavingOptions) => {
  const dispatch = useDispatch();
  const [isBusy, begin] = useAttempt();

  const update = (user: Omit<Changes, 'phone'>, onStored: () => void): void => {
    const end = begin();
    if (!end) return;
    // The message names the address only when one is stored, because a link in a mail has to be
    // opened then.
    const message = user.email
      ? `${COLLECT_USER_INFO.VERIFICATION_MAIL} ${user.email}`
      : COLLECT_USER_INFO.DETAILS_SUCCESSFULLY;
    const callback = (isStored: boolean): void => end(isStored ? onStored : doNothing);
    dispatch(updateProfile({ user, message, callback }));
  };

  const storeNumber = (phone: string, otp: string): void => {
    const end = begin();
    if (!end) return;
    dispatch(
      editProfileInfo({
        userdata: { profiles_attributes: { profile_type: profileType, phone_params: { phone, otp } } },
        onEditNumberSuccess: () => end(onSaved),
        onFailed: () => end(doNothing),
        onEditNumberError: onNumberTaken,
      }),
    );
  };

  /** Leads to the screen that takes the code. */
  const changeNumber = (phone: string): void => {
    const end = begin();
    if (!end) return;
    dispatch(
      checkValuePresentInSystem({
        phoneNo: phone,
        source: LOGIN_CONSTANTS.EDIT_PROFILE,
        profileType,
        verificationFailed: () => end(onNumberTaken),
        // storeNumber begins a new attempt, so it relies on onOtpSent having ended the one begun
        // here.
        markVerifySuccess: (otp) => storeNumber(phone, otp),
        onOtpSent: () => end(doNothing),
      }),
    );
  };

  return {
    isBusy,
    /** The form stays: the link is still to be opened. */
    verifyEmail: (email: string) => update({ email }, doNothing),
    changeNumber,
    save: ({ phone, ...user }: Changes): void => {
      // The number comes last, since it leads away to the code screen. With a name and a phone,
      // update runs first and changeNumber follows only if the name was stored; with a phone alone
      // changeNumber runs at once; with nothing filled in onSaved is called without any request.
      const goOn = phone ? () => changeNumber(phone) : onSaved;
      if (user.name || user.email) update(user, goOn);
      else goOn();
    },
  };
};
