/** Test ids of the pay-rent screens, handed to a view as its `resourceId`. */
export const ResourceIds = {
  rentPayHelpAndSuppportCTA: 'rp_help_and_support_cta',
  helpAndSupportBackClicked: 'help_and_support_back_clicked',
  pocRetPayAgainCard: 'pocRetPayAgainCard',
  pocRetPaidRentTo: 'pocRetPaidRentTo',
  pocRetLandlordName: 'pocRetLandlordName',
  pocRetEditButton: 'pocRetEditButton',
  pocRetAcctDetails: 'pocRetAcctDetails',
  pocRetPaymentDetailsButton: 'pocRetPaymentDetailsButton',
  pocRetPayAgainButton: 'pocRetPayAgainButton',
  pocOffersHeading: 'nu_payment_options_screen_poc_offers_heading',
  pocOffersCarousel: 'nu_payment_options_screen_poc_offers_carousel',
  pocOffersPaginationView: 'nu_payment_options_screen_poc_offers_pagination_view',
  WEBVIEW_MODAL: 'webview_modal',
} as const;
