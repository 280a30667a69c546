import type { Id } from './planTypes';

/** A buyer’s relationship manager. Empty until one is told of. */
export interface RmDetails {
  /** Of the order that bought the plan. */
  readonly orderId?: Id;
  readonly name?: string;
  readonly phoneNumber?: string;
  readonly conciergeId?: string;
  readonly email?: string;
  readonly avgRating?: number;
  /** Whether they can be reached today, in words, with the colour of a dot before them. */
  readonly todayAvailability?: string;
  readonly availabilityIconColor?: string;
  readonly conciergeImageUrl?: string;
  /** "PENDING" while one is being found, "SUCCESS" afterwards. Anything else is no manager. */
  readonly assignmentStatus?: string;
  readonly pendingMessage?: string;
  readonly conciergeMetaData?: readonly { readonly imageUrl: string; readonly text: string }[];
  readonly rmChangeAllowed?: boolean;
  readonly requestCallbackEnabled?: boolean;
}

/** What a buyer can have as their gift. */
export interface SurpriseOffer {
  readonly id: Id;
  readonly icon: string;
  readonly header: string;
  /** Follows the header, and stands out. */
  readonly boldHeader: string;
  readonly subHeader: string;
  /** Once it is claimed. */
  readonly successMessage: string;
}

/** What can be won in the card game. */
export const DISCOUNT_TYPE = {
  CASHBACK_DISCOUNT: 'CASHBACK_DISCOUNT',
  PERCENT_DISCOUNT: 'PERCENT_DISCOUNT',
  PACKAGE_DISCOUNT: 'PACKAGE_DISCOUNT',
  GAME_RELAX: 'GAME_RELAX',
} as const;

/** What a card’s face says of an offer. */
export interface GameCard {
  readonly offerType: string;
  /** Rupees of cashback or of a plan’s price, or per cent. */
  readonly discountValue: number;
  readonly title: string;
  readonly subTitle: string;
}

export interface GameConfig {
  readonly gamificationEnabled: boolean;
  /** From this much off the price on, in per cent, nobody is asked to play. */
  readonly showGamificationDiscountPercentage?: number;
  /** Below the greeting. */
  readonly gameEntryText: string;
  /** On the four cards, in their order. */
  readonly displayOffers: readonly GameCard[];
}

/** What somebody has won. */
export interface GameOffer {
  readonly gameOfferId: Id;
  readonly offerType: string;
  readonly discountValue: number;
  /** Of the plans that the offer is about: `getGamificationOfferDetailAction` fetches them. */
  readonly productType: string;
  readonly offerMetaData: GameCard & {
    /** Over the plans: who has won what. */
    readonly lpHeaderText: readonly { readonly text: string }[];
    readonly lpSubText: string;
  };
}
