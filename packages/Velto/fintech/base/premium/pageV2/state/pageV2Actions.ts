import { createAction } from '@reduxjs/toolkit';
import type { FlashSale } from '@tavreno/common/frame/host/getFlashSaleData';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { Id } from '../../state/planTypes';
import type {
  PreSelectConfig,
  PreSelectOrder,
  TpOnBuyCallBack,
  TpV2InitValues,
  TpV2List,
} from './pageV2Types';

const PREFIX = 'TP_REVAMP_V2/';
const action = <Payload = void>(name: string) => createAction<Payload>(`${PREFIX}${name}`);

/** A list of plans, and the tab that shows it. */
interface TabList {
  readonly service: string;
  readonly tab: string;
}

/** Change what the shop shows, at once. */
export const storeActions = {
  saveTpV2InitValues: action<{ readonly data: TpV2InitValues; readonly onSuccess?: () => void }>('SAVE_INIT'),
  setTpFlashSaleData: action<FlashSale>('FLASH_SALE'),
  /** Beside the lists that are there. */
  saveTpV2Products: action<TabList & { readonly list: TpV2List }>('SAVE_PRODUCTS'),
  /** The package that a link names. It is in no list. */
  saveTpV2Package: action<{ readonly pkgId: Id; readonly list: TpV2List }>('SAVE_PACKAGE'),
  setTpV2ItemSelected: action<{ readonly selectedItemIndex: number }>('SELECT_ITEM'),
  setProductFetchingState: action<{ readonly productsLoaded: boolean; readonly productsFetching: boolean }>(
    'FETCHING_STATE',
  ),
  setTpV2Coupon: action<string>('COUPON'),
  setTpV2CouponDetails: action<readonly unknown[] | null>('COUPON_DETAILS'),
  setTpV2ApplyCouponLoader: action<boolean>('COUPON_LOADER'),
  setTpV2AddOn: action<boolean>('ADD_ON'),
  setPreSelectConfig: action<PreSelectConfig>('PRE_SELECT_CONFIG'),
  /** The host knows that nothing was bought. */
  setTpV2Denied: action('DENIED'),
  setTpV2OnBuyCallBack: action<TpOnBuyCallBack | null>('ON_BUY'),
};

/** Ask for something. */
export const epicActions = {
  /** Shows the plans of a tab, and asks for those that aren't there yet. */
  setTpV2SelectedTab: action<{ readonly tab: string; readonly forceRefresh?: boolean }>('SELECT_TAB'),
  /** `onSuccess` gets what there is of the coupon: an empty list for one that doesn't exist, null after a failure. */
  applyTpV2Coupon: action<{
    readonly coupon?: string;
    /** It came by itself, with a link or from a sheet. */
    readonly isOffered?: boolean;
    readonly onSuccess?: (details: readonly unknown[] | null) => void;
  }>('APPLY_COUPON'),
  fetchPreSelectMethods: action('FETCH_PRE_SELECT_METHODS'),
  createOrderForPreSelectPayment: action<PreSelectOrder>('CREATE_ORDER_FOR_PRE_SELECT'),
  /** What to ask of who leaves. It is answered, and nothing else happens. */
  fetchTpV2SurveyOptions: action<Answering<unknown>>('FETCH_SURVEY'),
};

/** The discount's countdown stands still, or goes on from where it stood. */
export const setTpV2TimerPauseState = action('PAUSE_TIMER');
export const resumeTpV2Timer = action('RESUME_TIMER');

export const switchTabThunk = (tab: string) => epicActions.setTpV2SelectedTab({ tab });
