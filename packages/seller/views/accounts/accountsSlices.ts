import { subBrokers } from '@tavreno/common/domain/accounts/subBrokers';
import { whatsAppLogin } from '@tavreno/common/domain/accounts/whatsAppLogin';
import { truecaller, type TruecallerState } from '@tavreno/common/frame/state/common/commonReducers';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createPlaceSlices } from '@tavreno/common/domain/places/createPlaceSlices';
import { callerCard } from './callerCard/callerCard';
import { ownerQuestions } from './profile/ownerQuestions';

const truecallerSlice: Slice<TruecallerState> = {
  reducer: truecaller,
  onSignOut: ({ isTrueCallerPresentOnDevice }) => ({
    ...truecaller(undefined, { type: '' }),
    isTrueCallerPresentOnDevice,
  }),
};

/** A broker's team, the cities to sell in, what we ask owners, and whether Truecaller knows whose phone it is. */
export const accountsSlices = {
  ...createPlaceSlices(),
  callerCard,
  ownerQuestions,
  subBrokers,
  truecaller: truecallerSlice,
  whatsAppLogin,
};
