import type { PaymentConfig } from '@tavreno/common/domain/checkout/variant/checkoutState';
import type { KitImageSource } from '@tavreno/common/ui/images/KitImage';
import type { Answering } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { UserRecord } from '@tavreno/common/frame/state/common/userActions';
import type { Id, TpProduct } from '../../state/planTypes';

/** A list of plans, with what its page says of them. */
export interface TpV2List {
  readonly products: readonly TpProduct[];
  readonly static_hero_rent?: string;
  readonly static_hero_buy?: string;
  readonly lp_hero?: unknown;
  readonly blocker_hero?: unknown;
}

/** A UPI app of this phone, as the gateway tells of it. */
export interface PreSelectMethod {
  readonly methodType: 'upi';
  readonly appName: string;
  readonly packageName: string;
  readonly appLogo: KitImageSource;
}

export interface PreSelectConfig {
  readonly isPreSelectExperimentActive: boolean;
  /** One at most. */
  readonly preSelectMethods: readonly PreSelectMethod[];
  readonly isPreSelectMethodsFetching: boolean;
  readonly razorPayApiKey?: string;
}

/** Who buys, as the check of their details tells. */
export interface TpBuyer {
  readonly data: UserRecord;
}

/** Has the last word before an order: its promise rejects when nothing is to be bought. */
export type TpOnBuyCallBack = (buyer: TpBuyer) => Promise<void>;

/** What a visit of the shop begins with. */
export interface TpV2InitValues extends Omit<PreSelectConfig, 'preSelectMethods' | 'razorPayApiKey'> {
  readonly service: string;
  readonly paramCoupon: string;
  readonly isLanding: boolean;
  readonly isTimerStarted: boolean;
  readonly timerPause: boolean;
  readonly productsFetching: boolean;
  /** The length of the plans' validity: a variant of the page. */
  readonly selectedTab: string;
  readonly isPg: boolean;
  readonly skipExperiment: boolean;
  readonly coupon: string | null;
  /** What the back end tells of the coupon. */
  readonly couponMetaInfo: readonly unknown[] | null;
  /** Its place in the list, or -1. */
  readonly selectedItem: number;
  readonly fromPage: string;
  readonly fromScreen: string;
  readonly isAddOnSelected: boolean;
  readonly fromLead: boolean;
  readonly pkgId: Id | null;
  readonly isPackageSpecific: boolean;
  /** In seconds. */
  readonly flashSaleTime: number;
  readonly flashSale: boolean;
}

/** Asks for an order that is paid by the method chosen beforehand. */
export interface PreSelectOrder extends Answering<PaymentConfig | undefined> {
  readonly options: PaymentConfig;
  readonly extraInfo: { readonly paymentMethodConfig?: PreSelectMethod };
}
