/*
 * Maps the shell's route names to their screens, with the developer rows spread in first, so a row
 * of the same name below would replace one of them.
 */
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { DialogBoxScreen } from '@tavreno/common/ui/dark/DialogBoxScreen';
import { transparentModalScreenOption } from '../shared/screenOptions';
import { developerScreens } from './developerScreens';
import { QuestionScreen } from './QuestionScreen';
import type { ShellRoutes } from './shellRoutes';
import { SellerHomeScreen } from './tabs/SellerHomeScreen';

/**
 * Components come from functions, which put off reading them until a screen is asked for.
 */
export const shellScreens: ScreenRows<ShellRoutes> = {
  ...developerScreens,
  sellerHome: { getComponent: () => SellerHomeScreen },
  PHOTO_MODAL_SCREEN: { getComponent: () => QuestionScreen, options: () => transparentModalScreenOption },
  modal: { getComponent: () => DialogBoxScreen, options: () => DialogBoxScreen.options },
};
