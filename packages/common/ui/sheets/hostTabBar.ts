import { NewBridgeModule } from '../../platform/NewBridgeModule';
import { isIos } from '../../platform/platform';

/** Who hid the host's bottom tab bar. */
export const TAB_BAR_HIDDEN_FROM = {
  BOTTOM_SHEET: 'bottomSheet',
  MODAL_BOX: 'modalBox',
  SCREEN: '',
} as const;

// The host has one tab bar, whichever bundle asks.
let isHidden = false;
let hiddenFrom = '';

/** On iOS only the one who hid the bar can show it again. */
export const hideShowTab = (hide: boolean, source = ''): void => {
  if (isIos()) {
    if (hide === isHidden || (!hide && source !== hiddenFrom)) return;
    isHidden = hide;
    hiddenFrom = hide ? source : '';
  }
  NewBridgeModule.hideBottomTab(hide);
};

/** For a box that opens or closes: on iOS the bar would lie over it on the pay-on-credit screen. */
export const hideShowTabOnModalOpen = (hide: boolean, isOverPayOnCredit: boolean): void => {
  if (isIos() && isOverPayOnCredit) hideShowTab(hide, TAB_BAR_HIDDEN_FROM.MODAL_BOX);
};

/** Forgets who hid the bar, without showing it. */
export const resetTabBarStateValues = (): void => {
  isHidden = false;
  hiddenFrom = '';
};
