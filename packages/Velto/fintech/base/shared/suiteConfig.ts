/*
 * Turns the remote configuration into the typed settings that the store keeps as `abTesting`.
 * `readSuiteConfig` gives each remote value its store name and type, and it serves twice: on an
 * empty configuration for the defaults, and on the fetched one in `fetchSuiteConfig`. Both results
 * pass through `changedSuiteConfig.over`, so a tester's changes hold before the host has answered
 * as well as after. A new setting needs its line in `readSuiteConfig` only, since the type and the
 * defaults follow from there.
 */
import { changedConfig } from '@tavreno/common/frame/developer/changedConfig';
import { BUNDLE_KEYS } from '@tavreno/common/frame/start/BundleInfo';
import {
  asBoolean,
  asNumber,
  asObject,
  asString,
  createRemoteConfig,
  type RemoteConfig,
} from '@tavreno/common/frame/start/remoteConfig';
import { createAbTesting } from '@tavreno/common/frame/state/abTesting';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';

/** What the suite takes from its remote configuration, under the names that its store keeps. */
export const readSuiteConfig = (config: RemoteConfig) => ({
  sentryErrorTracking: asBoolean(config.sentry_error_tracking),
  pocRevampV2: asBoolean(config.poc_revamp_v2),
  pocAESEncryptedKey: asString(config.poc_aes_encrypted_key),
  upiSuggestionsExp: asBoolean(config.upi_suggestions_exp),
  tpRevampV2ModalAddOnsExp: asBoolean(config.tp_modal_add_ons_exp),
  tpPreSelectExp: asBoolean(config.tp_pre_select_exp),
  tpDefaultSelectedPackageExp: asObject(config.tp_default_selected_package_exp),
  tpLandingTabsExp: asObject(config.tp_landing_tabs_exp),
  tpBlockerTabsExp: asObject(config.tp_blocker_tabs_exp),
  premiumMaxCapDiscountExp: asString(config.premium_max_cap_discount_exp),
  pdpVerifyTag: asBoolean(config.pdp_verify_tag),
  tpMultipleAddonsExp: asBoolean(config.tp_multiple_addons_exp),
  ownerTpHookHideExp: asBoolean(config.owner_tp_hook_hide_exp),
  ccFilteringPayment: asBoolean(config.cc_filtering_payment, true),
  showNewReferal: asBoolean(config.show_new_referal),
  referalModalFrequency: asNumber(config.referal_modal_frequency),
  referalModalMaxVisibilityCount: asNumber(config.referal_modal_max_visibility_count),
  enabledocumentUploadExp: asBoolean(config.enable_document_upload_exp),
  amountScreenExp: asBoolean(config.amount_screen_exp),
  pocNuRevampExp: asBoolean(config.poc_nu_revamp_exp),
  newWidgetPolicyExp: asBoolean(config.new_widget_policy_exp),
  widgetWeight: asString(config.widget_weight),
  pocInsuranceCheckbox: asBoolean(config.poc_insurance_checkbox),
  pocPanKycPollingTimer: asNumber(config.poc_pan_kyc_polling_timer),
  pocPanKycTrialLimit: asNumber(config.poc_pan_kyc_trial_limit),
  rentRelevanceV2: asBoolean(config.rent_relevance_v2),
  trelvisBuyFilter: asBoolean(config.trelvis_buy_filter),
  trelvisPGFilter: asBoolean(config.trelvis_pg_filter),
  juicyScoreExp: asBoolean(config.juicy_score_exp),
  manualPennyDropForNewUser: asBoolean(config.manual_penny_drop_for_new_user),
  rentProtectFlow: asBoolean(config.rent_protect_flow),
  cyberInsuranceShare: asNumber(config.cyber_insurance_share),
  insAutoRenewalEnabled: asBoolean(config.ins_auto_renewal_enabled),
  insuranceWithTPExp: asBoolean(config.insurance_with_tp_exp),
  insuranceWithTpProductTypeList: asObject(config.insurance_with_tp_product_type_list, '[]'),
  pocExitIntentPaymentTime: asNumber(config.poc_exit_intent_payment_time),
  rateReturningUser: asBoolean(config.rate_returning_user),
});

/**
 * Derived from the reader, so the two can't drift apart. Its keys are also the names that
 * `experiment` accepts for its selectors, so a setting renamed here fails to compile there.
 */
export type SuiteConfig = ReturnType<typeof readSuiteConfig>;

/** Until the host has answered no experiment is on, and a crash is reported. */
export const DEFAULT_SUITE_CONFIG: SuiteConfig = { ...readSuiteConfig({}), sentryErrorTracking: true };

/** What a tester has changed of it. */
export const changedSuiteConfig = changedConfig(BUNDLE_KEYS.VELTO);

/**
 * The changes go over the values that were already read, so they use the store's names and types:
 * `pocRevampV2`, not `poc_revamp_v2`.
 */
export const fetchSuiteConfig = createRemoteConfig(BUNDLE_KEYS.VELTO, (config) =>
  changedSuiteConfig.over(readSuiteConfig(config)),
);

/**
 * The starting state is worked out once, when this module loads. Of all the settings only
 * `pocRevampV2` is stored; the others begin with the defaults until a configuration arrives.
 * Signing out leaves the slice as it is.
 */
export const abTesting: Slice<SuiteConfig> = {
  reducer: createAbTesting<SuiteConfig>(changedSuiteConfig.over(DEFAULT_SUITE_CONFIG)),
  stored: { key: 'abTesting', only: ['pocRevampV2'] },
  onSignOut: 'keep',
};
