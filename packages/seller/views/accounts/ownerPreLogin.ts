/*
 * Keeps what a guest enters before the login: who they are, their phone, and the city, service and
 * category of the home. Most changes to the person's data go through withInfo, which fills gaps
 * from initialState, while the two flags are set on their own. The stored part names just the two
 * data objects and not the flags. The selectors put defaults in place of what is absent.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import type { PartialSellerState as State } from '../shared/state/SellerState';
import {
  clearPreLoginData,
  resetData,
  resetPhoneData,
  setpreLoginInfo,
  setpreLoginInfoName,
  setpreLoginInfoProfile,
  setPreloginUpload,
  syncPreLoginData,
  toggleNewLoginForm,
  toggleSkipTruCaller,
  type OwnerPreLoginState,
  type PreLoginData,
} from './preLoginActions';

const { OWNER, RESIDENTIAL_LC, SERVICE_RENT } = SELLER_CONSTANTS;

/**
 * Serves as the first state, as the filler in withInfo, as the target of both resets and as the
 * fallback of the selectors, so a changed default reaches all of these.
 */
export const initialState: OwnerPreLoginState = {
  showNewLoginForm: true,
  skipTrueCaller: false,
  preLoginData: {
    profile_type: OWNER,
    name: '',
    phone: { value: '', countryData: {} },
    step: 'PRE_LOGIN_MORE_INFO',
    isPreLoginUserSU: true,
    formType: OWNER,
  },
  selfUploadData: { city: '', service: SERVICE_RENT, category: RESIDENTIAL_LC },
};

/**
 * Later spreads win: defaults, then the state, then what is told. Telling only a name keeps the
 * profile type and the phone. The merge is shallow, so a told phone replaces the whole phone
 * object, and a told undefined changes no field.
 */
const withInfo = (
  state: OwnerPreLoginState,
  told: Partial<PreLoginData> | undefined,
): OwnerPreLoginState => ({
  ...state,
  preLoginData: { ...initialState.preLoginData, ...state.preLoginData, ...told },
});

/** What a guest has told on the owners' pages before the login. */
export const ownerPreLogin: Slice<OwnerPreLoginState> = {
  reducer: createImmutableReducer<OwnerPreLoginState>(initialState, (on) => {
    // Merges at the top level only: a preLoginData in the payload replaces the old one whole,
    // without the defaults that withInfo would add.
    on(syncPreLoginData, (state, told) => ({ ...state, ...told }));
    on(toggleNewLoginForm, (state, { showNewLoginForm }) => ({ ...state, showNewLoginForm }));
    on(toggleSkipTruCaller, (state, { skipTrueCaller }) => ({ ...state, skipTrueCaller }));
    on(setpreLoginInfo, withInfo);
    on(setpreLoginInfoProfile, (state, { profile_type }) => withInfo(state, { profile_type }));
    on(setpreLoginInfoName, (state, { name }) => withInfo(state, { name }));
    // Only the phone goes back to its start; name, profile type and step stay.
    on(resetPhoneData, (state) => withInfo(state, { phone: initialState.preLoginData.phone }));
    on(setPreloginUpload, (state, told) => ({
      ...state,
      selfUploadData: { ...state.selfUploadData, ...told },
    }));
    // Forgets the data but keeps both flags as they are. resetData below puts the flags back too.
    on(clearPreLoginData, ({ showNewLoginForm, skipTrueCaller }) => ({
      ...initialState,
      showNewLoginForm,
      skipTrueCaller,
    }));
    on(resetData, () => initialState);
  }),
  // Who comes back to their form is still the one who began it.
  stored: { key: 'ownerPreLogin', only: ['preLoginData', 'selfUploadData'] },
  onSignOut: 'clear',
};

/**
 * Typed as partial because a slice that is there may still lack fields, so each selector brings
 * its own default.
 */
const getOwnerPreLogin = (state: State): Partial<OwnerPreLoginState> => state?.ownerPreLogin ?? initialState;

export const PreLoginSelectors = {
  getShowNewLoginForm: (state: State): boolean => getOwnerPreLogin(state).showNewLoginForm ?? true,
  getSkipTrueCaller: (state: State): boolean => getOwnerPreLogin(state).skipTrueCaller ?? false,
  /** What was stored may have lost its fields. */
  getPreLoginData: (state: State): PreLoginData => {
    const told: Partial<PreLoginData> | undefined = getOwnerPreLogin(state).preLoginData;
    // The phone's value decides for the whole object: if it isn't a string, all of the data gives
    // way to the defaults, a stored name included.
    return typeof told?.phone?.value === 'string' ? (told as PreLoginData) : initialState.preLoginData;
  },
  getSelfUploadData: (state: State): OwnerPreLoginState['selfUploadData'] =>
    getOwnerPreLogin(state).selfUploadData ?? initialState.selfUploadData,
};
