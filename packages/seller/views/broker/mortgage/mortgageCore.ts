/*
 * Keeps the support contacts and the open or closed state of the programme's sheets, with
 * selectors over both. The reducer answers the stages of the contact request and the sheet toggle,
 * which the epics also dispatch. Selectors read through optional chaining, so a state without this
 * slice gives no contacts and closed sheets. The dashboard sections aren't stored here but follow
 * from whether the user is a sub-broker.
 */
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import type { PartialSellerState as State } from '../../shared/state/SellerState';
import { UserSelectors } from '../../shared/UserSelectors';
import { getHelpAndSupportContactInfo, toggleMortgageBS } from './MortgageActions';
import {
  MORTGAGE_BS_NAMES,
  MORTGAGE_DASHBOARD_SECTIONS,
  type MortgageDashboardSection,
} from './mortgageConstants';
import type { SupportContact } from './partnerAnswers';

interface MortgageCore {
  helpAndSupportContact: readonly SupportContact[];
  /**
   * True in the starting state as well, before any request has gone out.
   */
  isLoading: boolean;
  /**
   * False means no error; after a failure it holds the problem.
   */
  errors: { helpAndSupportContact: unknown };
  /** Which of the programme’s sheets are open. */
  bottomSheetToggleStates: Readonly<Record<string, boolean>>;
}

const start: MortgageCore = {
  helpAndSupportContact: [],
  isLoading: true,
  errors: { helpAndSupportContact: false },
  bottomSheetToggleStates: { [MORTGAGE_BS_NAMES.agreement.RENEW_REQUEST_SUCCESS]: false },
};

/** Whom partners of the home-loan programme can call, and the programme’s sheets. */
export const mortgageCore: Slice<MortgageCore> = {
  reducer: createImmutableReducer<MortgageCore>(start, (on) => {
    // Contacts from an earlier answer stay stored while a new request runs, though
    // shouldHideHelpAndSupport hides them meanwhile.
    on(getHelpAndSupportContactInfo.pending, (state) => ({ ...state, isLoading: true }));
    on(getHelpAndSupportContactInfo.success, (state, helpAndSupportContact) => ({
      ...state,
      helpAndSupportContact,
      isLoading: false,
      errors: start.errors,
    }));
    // Drops the earlier contacts. An empty object replaces a missing problem because it is truthy,
    // and shouldHideHelpAndSupport tests the error with Boolean.
    on.failed(getHelpAndSupportContactInfo.error, (state, problem) => ({
      ...state,
      helpAndSupportContact: [],
      isLoading: false,
      errors: { helpAndSupportContact: problem ?? {} },
    }));
    // A boolean sets the sheet, anything else flips it. A name not stored yet counts as closed, so
    // flipping it opens it.
    on(toggleMortgageBS, (state, { name, value }) => ({
      ...state,
      bottomSheetToggleStates: {
        ...state.bottomSheetToggleStates,
        [name]: typeof value === 'boolean' ? value : !state.bottomSheetToggleStates[name],
      },
    }));
  }),
  onSignOut: 'clear',
};

/**
 * A section is either true or absent, so readers can test it by truthiness.
 */
type Sections = Partial<Readonly<Record<MortgageDashboardSection, true>>>;

const { MY_EARNINGS, ASSIGN_SUBBROKERS, VIEW_CUSTOMERS, ADD_CUSTOMERS, HOME_LOAD_CALCULATOR, FAQ_SECTION } =
  MORTGAGE_DASHBOARD_SECTIONS;

const FOR_ALL: Sections = {
  [VIEW_CUSTOMERS]: true,
  [ADD_CUSTOMERS]: true,
  [HOME_LOAD_CALCULATOR]: true,
  [FAQ_SECTION]: true,
};
const FOR_PARTNERS: Sections = { ...FOR_ALL, [ASSIGN_SUBBROKERS]: true, [MY_EARNINGS]: true };

const getHelpAndSupportContacts = (state: State): readonly SupportContact[] =>
  state?.mortgageCore?.helpAndSupportContact ?? start.helpAndSupportContact;

export const MortgageCoreSelector = {
  getHelpAndSupportContacts,
  // One reason is enough to hide: loading, an error, or an empty list. Without the slice the first
  // two are false, and the empty list still hides it.
  shouldHideHelpAndSupport: (state: State): boolean =>
    Boolean(state?.mortgageCore?.isLoading) ||
    Boolean(state?.mortgageCore?.errors?.helpAndSupportContact) ||
    getHelpAndSupportContacts(state).length === 0,
  // Returns one of two shared constants, not a fresh object, so the reference stays the same for
  // as long as the role does.
  getDashboardSections: (state: State): Sections =>
    UserSelectors.isUserSubbroker(state) ? FOR_ALL : FOR_PARTNERS,
  getIsMortgageBSActive: (state: State, name: string): boolean =>
    state?.mortgageCore?.bottomSheetToggleStates?.[name] ?? false,
  /** One at a time is enough for what opens by itself. */
  hasOpenMortgageBS: (state: State): boolean =>
    Object.values(state?.mortgageCore?.bottomSheetToggleStates ?? {}).includes(true),
};
