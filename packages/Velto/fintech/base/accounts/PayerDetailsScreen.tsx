import type { ComponentProps } from 'react';
import { ProfileDetailsScreen } from '@tavreno/common/domain/accounts/details/ProfileDetailsScreen';
import { PocProfileSelectors } from '../payrent/profile/PocProfileSelectors';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';

/** The details of who is logged in, under the picture that they chose for paying rent. */
export const PayerDetailsScreen = (props: ComponentProps<typeof ProfileDetailsScreen>) => (
  <ProfileDetailsScreen
    {...props}
    picture={useSuiteSelector(PocProfileSelectors.getSelectedAvatarImage) || undefined}
  />
);
