import { buildConfig } from '@tavreno/common/platform/buildConfig';
import { MULTI_VARIANT_EXP } from '@tavreno/common/shared/constants/experiments';
import { STRINGS } from '../../state/guidedFlowStrings';

/** For a list that says nothing of itself. */
export const TP_V2_CONST = {
  disclaimerText: 'Talk to owners directly, and find your home without brokerage.',
} as const;

interface TpV2Tab {
  readonly key: string;
  readonly label: string;
}

/** How long the plans are valid. */
export const TP_V2_PRODUCT_TABS: readonly [TpV2Tab, TpV2Tab] = [
  { key: MULTI_VARIANT_EXP.VARIANT_A, label: STRINGS.DAYS_45 },
  { key: MULTI_VARIANT_EXP.VARIANT_B, label: STRINGS.DAYS_90 },
];

/** The sections of the page, from the top. Not every visit has them all. */
export const TP_V2_SECTION_KEYS = [
  'tp_header',
  'tp_disclaimer',
  'tp_tab_slides',
  'tp_product_list',
  'tp_single_product',
  'tp_apply_coupon',
  'tp_product_benefits',
  'tp_addon',
  'tp_mobikwik_offer',
  'tp_social_media_content',
  'tp_faq',
] as const;

export type TpV2SectionKey = (typeof TP_V2_SECTION_KEYS)[number];

export const TP_TERMS_URL = `${buildConfig.WEBSITE_ORIGIN}/premium/terms-and-conditions`;
