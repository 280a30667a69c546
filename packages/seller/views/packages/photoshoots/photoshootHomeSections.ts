/*
 * Puts the photoshoot gallery on the home page only while the state holds at least one photoshoot.
 */
import type { HomeSections } from '../../home/HomeSection';
import { getPhotoShootList } from './ownerPhotoShoot';
import { PhotoshootGallery } from './PhotoshootGallery';

export const photoshootHomeSections: HomeSections = {
  PS_CAROUSEL: {
    isShown: (state) => getPhotoShootList(state).length > 0,
    getComponent: () => PhotoshootGallery,
  },
};
