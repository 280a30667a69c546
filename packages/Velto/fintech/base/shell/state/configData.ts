/*
 * Reduces the fetched settings: the premium plan's, discounts, config groups and insurance. Each
 * request goes from loading to an answer or an error, but they differ in whether old data
 * survives. Only tp is stored, and only its data: loading and error are put back to their initial
 * values, so a request cut short does not come back as still loading.
 */
import { createAction } from '@reduxjs/toolkit';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import {
  createImmutableReducer,
  type ActionCreator,
  type On,
} from '@tavreno/common/frame/state/createImmutableReducer';
import { InsuranceActions } from '../../insurance/InsuranceActions';
import { PocConfigActions as Actions, type ConfigGroups } from './PocConfigActions';

type Fields = Readonly<Record<string, unknown>>;

interface Fetched<Data> {
  loading: boolean;
  data?: Data;
  error?: unknown;
}

export interface ConfigDataState {
  /** The premium plan's. */
  tp: Fetched<Fields>;
  tpVendorOfferData: Fetched<Fields>;
  pocDiscountsConfig: Fetched<unknown>;
  /**
   * Null until the first groups arrive.
   */
  configGroupData: ConfigGroups | null;
  loaders: { configGroupData: boolean };
  errors: { configGroupData: unknown };
  insurance: { data: unknown };
}

export const initialState: ConfigDataState = {
  tp: { loading: false, error: null, data: {} },
  tpVendorOfferData: { loading: false, error: null, data: { offerText: '' } },
  pocDiscountsConfig: { loading: false, error: null, data: null },
  configGroupData: null,
  loaders: { configGroupData: false },
  errors: { configGroupData: null },
  insurance: { data: {} },
};

/** Some senders put what went wrong beside the payload, others into it. */
const errorOf = ({ payload, error }: FluxAction): unknown => (error === true ? payload : (error ?? payload));

type OnConfig = On<ConfigDataState>;

/** A failure counts as one whether or not its sender has marked it. */
const onFailure = (
  on: OnConfig,
  creator: ActionCreator,
  keep: (state: ConfigDataState, error: unknown) => ConfigDataState,
): void => {
  // With errorOf, { payload: e, error: true }, { error: e } and { payload: e } all keep e.
  on(creator, (state, _payload, action) => keep(state, errorOf(action)));
  // Actions marked as errors are handled apart from plain ones, so both need the same handler.
  on.failed(creator, (state, _payload, action) => keep(state, errorOf(action)));
};

/** A request of the premium plan, its answer and its failure, which leaves the last answer in place. */
const onFetched = (on: OnConfig, type: string, name: 'tp' | 'tpVendorOfferData'): void => {
  // The last data and error stay readable while the new request runs.
  on(createAction(type), (state) => ({ ...state, [name]: { ...state[name], loading: true } }));
  // The answer's type is derived from the request's: GET_TP_CONFIG_DATA is answered by
  // GET_TP_CONFIG_DATA_SUCCESS.
  on(createAction<Fields>(`${type}_SUCCESS`), (state, data) => ({
    ...state,
    [name]: { loading: false, data, error: null },
  }));
  onFailure(on, createAction<unknown>(`${type}_FAIL`), (state, error) => ({
    ...state,
    [name]: { ...state[name], loading: false, error },
  }));
};

/** What the back end's people can change without a new build of the app. */
export const configData: Slice<ConfigDataState> = {
  reducer: createImmutableReducer(initialState, (on) => {
    onFetched(on, 'TAVRENO_PREMIUM_CONFIG/GET_TP_CONFIG_DATA', 'tp');
    onFetched(on, 'TAVRENO_PREMIUM_CONFIG/GET_TP_VENDOR_OFFER_DATA', 'tpVendorOfferData');

    // Unlike the premium plan's, old discounts are dropped as soon as a new request starts.
    on(Actions.fetchDiscountsConfig, (state) => ({
      ...state,
      pocDiscountsConfig: { loading: true, error: null, data: null },
    }));
    // No error key is set, so error is undefined after a success but null before it.
    on(Actions.fetchDiscountsConfigSuccess, (state, data) => ({
      ...state,
      pocDiscountsConfig: { loading: false, data },
    }));
    // The data key is left out as well, so after a failure there are no discounts to read.
    onFailure(on, Actions.fetchDiscountsConfigFailure, (state, error) => ({
      ...state,
      pocDiscountsConfig: { loading: false, error },
    }));

    // Clears the last error but keeps the groups already fetched.
    on(Actions.fetchConfigGroupsReq, (state) => ({
      ...state,
      loaders: { configGroupData: true },
      errors: { configGroupData: null },
    }));
    // Merges by group, not by setting: { a: { x: 1, y: 2 } } with an answer of { a: { x: 3 } }
    // becomes { a: { x: 3 } }, while groups not in the answer stay. Spreading null is harmless, so
    // the first answer needs no special case.
    on(Actions.fetchConfigGroupsSuccess, (state, groups) => ({
      ...state,
      loaders: { configGroupData: false },
      configGroupData: { ...state.configGroupData, ...groups },
    }));
    // Groups fetched earlier stay in use after a failure.
    onFailure(on, Actions.fetchConfigGroupsFailure, (state, error) => ({
      ...state,
      loaders: { configGroupData: false },
      errors: { configGroupData: error },
    }));

    // Replaced whole, with no loading or error kept for it.
    on(InsuranceActions.saveInsuranceConfigData, (state, data) => ({ ...state, insurance: { data } }));
  }),
  stored: { key: 'configData', only: ['tp'], as: { tp: ({ data }) => ({ ...initialState.tp, data }) } },
  onSignOut: 'keep',
};
