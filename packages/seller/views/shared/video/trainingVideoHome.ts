/*
 * Plugs the training video into the seller’s home in three ways: as a section among the others, as
 * a video that opens by itself, and as a tooltip. All of them depend on the tutorial flag in the
 * store, and the two openings add conditions of their own.
 */
import type { HomeOpening, HomeSections } from '../../home/HomeSection';
import { getSellerNavigator } from '../getSellerNavigator';
import { HomeSelectors } from '../home';
import { Analytics } from '../sellerEvents';
import { UserSelectors } from '../UserSelectors';
import { TrainingVideoCard } from './TrainingVideoCard';

const { getAutoPlayVideoShown, getDashBoardTooltipCount, getShowTutorial, getShowTutorialVideoTooltips } =
  HomeSelectors;

export const trainingVideoHomeSections: HomeSections = {
  TRAINING_VIDEO_SECTION: {
    isShown: getShowTutorial,
    getComponent: () => TrainingVideoCard,
    seen: (state) => [
      [
        Analytics.EVENT_CATEGORY.LISTING_TUTORIAL_VID,
        Analytics.EVENT_ACTION.VID_BANNER_SHOWN,
        { seller_uuid: UserSelectors.getProfileUuid(state) },
      ],
    ],
  },
};

/** Whoever closes the video has seen it. */
export const trainingVideoOpening: HomeOpening = {
  key: 'trainingVideo',
  // Once the store says the video was shown, this is false and the video stays a matter of the
  // section.
  isDue: (state) => getShowTutorial(state) && !getAutoPlayVideoShown(state),
  open: () => () => getSellerNavigator()?.navigate('SELLER_VIDEO_SCREEN', { fromAutoPlay: true }),
};

/**
 * Counts 0, 1 and 2 still let the tooltip open; at 3 it stops.
 */
const MOST_TOOLTIPS = 3;

/** Not in the visit in which the video has played. */
export const trainingTooltipOpening: HomeOpening = {
  key: 'trainingVideoTooltip',
  isDue: (state) =>
    getShowTutorial(state) &&
    getShowTutorialVideoTooltips(state) &&
    getDashBoardTooltipCount(state) < MOST_TOOLTIPS,
  // The navigator is looked up when the inner function runs, and without one nothing opens.
  open: () => () => getSellerNavigator()?.navigate('TRAINING_VIDEO_TOOLTIP'),
};
