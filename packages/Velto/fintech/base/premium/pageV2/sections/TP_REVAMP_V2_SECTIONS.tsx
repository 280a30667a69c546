/*
 * Maps the key of a page section to the function that renders it and, for some, to an estimated
 * height. The Record type asks for an entry for every key of TpV2SectionKey but 'tp_header', so a
 * new key does not compile until it has its section here.
 */
import type { ReactNode } from 'react';
import type { TpV2SectionKey } from '../state/pageV2Constants';
import { MobikwikDataView } from './MobikwikDataView';
import { TestimonialsAndFeatured } from './TestimonialsAndFeatured';
import { TpAddOnCardView } from './TpAddOnCardView';
import { TpFaqView } from './TpFaqView';
import { TpHeaderDisclaimer } from './TpHeaderDisclaimer';
import { TpProductBenefits } from './TpProductBenefits';
import { TpV2ApplyCouponElement } from './TpV2ApplyCouponElement';
import { TpV2ProductList, TpV2SingleProduct } from './TpV2ProductList';
import { TpV2ValidityTabSlide } from './TpV2ValidityTabSlide';

/**
 * A function rather than a ready element, so loading the map creates no elements; a section's
 * element is made when render is called. A section without a height simply gives no estimate.
 */
interface ShopSection {
  readonly render: () => ReactNode;
  /** About as high as it will be: what lies further down waits until the top stands. */
  readonly height?: number;
}

/** What the page is made of, below its header. */
export const TP_REVAMP_V2_SECTIONS: Readonly<Record<Exclude<TpV2SectionKey, 'tp_header'>, ShopSection>> = {
  tp_disclaimer: { render: () => <TpHeaderDisclaimer /> },
  tp_tab_slides: { render: () => <TpV2ValidityTabSlide /> },
  tp_product_list: { render: () => <TpV2ProductList /> },
  tp_single_product: { render: () => <TpV2SingleProduct /> },
  tp_apply_coupon: { render: () => <TpV2ApplyCouponElement /> },
  tp_product_benefits: { render: () => <TpProductBenefits />, height: 164 },
  tp_addon: { render: () => <TpAddOnCardView />, height: 106 },
  tp_mobikwik_offer: { render: () => <MobikwikDataView />, height: 104 },
  tp_social_media_content: { render: () => <TestimonialsAndFeatured />, height: 280 },
  tp_faq: { render: () => <TpFaqView />, height: 50 },
};
