/*
 * Gives names to the pictures that news uses. Each is wrapped in a function, so its `require` runs
 * when that function is called and not when this module loads. The paths have to stay literal
 * strings, since Metro resolves them while it builds the bundle.
 */
import { imageRegistry } from '@tavreno/common/ui/images/imageRegistry';

export const NEWS_ICONS = imageRegistry({
  fourSquare: () => require('@tavreno/common/assets/img/fourSquare.webp'),
  rightArrowIcon: () => require('@tavreno/common/assets/icons/chevron_right_grey_icon.webp'),
  newsShare: () => require('@tavreno/common/assets/icons/share_forward_grey_icon.webp'),
  defaultNewsIcon: () => require('@tavreno/common/assets/img/defaultNewsIcon.webp'),
  headerShadow: () => require('@tavreno/common/assets/img/headerShadow.webp'),
  dots: () => require('@tavreno/common/assets/img/dots.webp'),
  unselectedCheckbox: () => require('@tavreno/common/assets/icons/radio_off_grey_icon.webp'),
  backIcon: () => require('@tavreno/common/assets/icons/arrow_left_black_icon.webp'),
  cyberHook: () => require('@tavreno/common/assets/img/cyberHook.webp'),
});
