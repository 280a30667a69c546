import type { PartialSellerState } from '../../shared/state/SellerState';
import { initialUploadProperty, type UploadPropertyState } from './UploadPropertyState';

/** The form’s part of the store. What is missing there is as it begins. */
export const sliceOf = (state: PartialSellerState): UploadPropertyState => {
  const slice = state?.uploadProperty;
  if (!slice) return initialUploadProperty;
  return slice.finalPayload ? (slice as UploadPropertyState) : { ...initialUploadProperty, ...slice };
};

/** What is wrong with a field, once somebody has told it or should have. */
export const errorOf =
  (screen: keyof UploadPropertyState['errors'], field: string) =>
  (state: PartialSellerState): string => {
    const error = sliceOf(state).errors[screen]?.[field];
    return typeof error === 'string' ? error : '';
  };
