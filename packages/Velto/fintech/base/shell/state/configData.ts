import type { FluxAction } from '@tavreno/common/frame/state/action';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { POCConfigActionTypes as Types } from './PocConfigActions';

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
  /** Groups of settings by their names, and each setting by its own. */
  configGroupData: Readonly<Record<string, Fields>> | null;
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

type Handle = (state: ConfigDataState, action: FluxAction) => ConfigDataState;

/** A failure counts as one whether or not its sender has marked it. */
const failure = (handle: Handle) => ({ next: handle, throw: handle });

/** A request of the premium plan, its answer and its failure, which leaves the last answer in place. */
const fetched = (type: string, name: 'tp' | 'tpVendorOfferData') => ({
  [type]: (state: ConfigDataState) => ({ ...state, [name]: { ...state[name], loading: true } }),
  [`${type}_SUCCESS`]: (state: ConfigDataState, { payload }: FluxAction<Fields>) => ({
    ...state,
    [name]: { loading: false, data: payload, error: null },
  }),
  [`${type}_FAIL`]: failure((state, action) => ({
    ...state,
    [name]: { ...state[name], loading: false, error: errorOf(action) },
  })),
});

/** What the back end's people can change without a new build of the app. */
export const configData: Slice<ConfigDataState> = {
  reducer: createImmutableReducer<ConfigDataState>(initialState, {
    ...fetched('TAVRENO_PREMIUM_CONFIG/GET_TP_CONFIG_DATA', 'tp'),
    ...fetched('TAVRENO_PREMIUM_CONFIG/GET_TP_VENDOR_OFFER_DATA', 'tpVendorOfferData'),
    [Types.FETCH_DISCOUNTS_CONFIG]: (state) => ({
      ...state,
      pocDiscountsConfig: { loading: true, error: null, data: null },
    }),
    [Types.FETCH_DISCOUNTS_CONFIG_SUCCESS]: (state, { payload }: FluxAction) => ({
      ...state,
      pocDiscountsConfig: { loading: false, data: payload },
    }),
    [Types.FETCH_DISCOUNTS_CONFIG_FAILURE]: failure((state, action) => ({
      ...state,
      pocDiscountsConfig: { loading: false, error: errorOf(action) },
    })),
    [Types.FETCH_CONFIG_GROUPS_REQ]: (state) => ({
      ...state,
      loaders: { configGroupData: true },
      errors: { configGroupData: null },
    }),
    [Types.FETCH_CONFIG_GROUPS_SUCCESS]: (state, { payload }: FluxAction<Record<string, Fields>>) => ({
      ...state,
      loaders: { configGroupData: false },
      configGroupData: { ...state.configGroupData, ...payload },
    }),
    [Types.FETCH_CONFIG_GROUPS_FAILURE]: failure((state, action) => ({
      ...state,
      loaders: { configGroupData: false },
      errors: { configGroupData: errorOf(action) },
    })),
    SAVE_INSURANCE_CONFIG_DATA: (state, { payload }: FluxAction) => ({
      ...state,
      insurance: { data: payload },
    }),
  }),
  stored: { key: 'configData', only: ['tp'], as: { tp: ({ data }) => ({ ...initialState.tp, data }) } },
  onSignOut: 'keep',
};
