import type { ComponentProps } from 'react';
import { numberIn } from '@tavreno/common/shared/utilities/answerFields';
import { ProfileOtpScreen } from '@tavreno/common/domain/accounts/details/ProfileOtpScreen';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { AbTestingSelectors } from '../../shared/remoteSwitches';

/** Takes the code for a seller’s new number. */
export const SellerProfileOtpScreen = (props: ComponentProps<typeof ProfileOtpScreen>) => (
  <ProfileOtpScreen {...props} otpPosition={numberIn(useSellerSelector(AbTestingSelectors.getOtpPosition))} />
);
