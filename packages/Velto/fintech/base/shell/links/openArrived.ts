/*
 * Sends an arrived link one of two ways: a plain one goes to handleOpenURL, while a push is
 * parsed, reported as viewed and then routed by its category.
 */
import { isPush, parseMoEUrl, setUTMParams } from '@tavreno/common/frame/links/campaignLinks';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { handleOpenURL } from './handleOpenURL';
import { linkVisits, type LinkThunk } from './linkVisits';
import { routePushCategory } from './routePushCategory';
import { suiteLinkUtilities } from './suiteLinkUtilities';

/** Opens a link that has reached the suite. A tapped push is one, too. */
export const openArrived =
  (url: string): LinkThunk =>
  (dispatch) => {
    if (!isPush(url)) return dispatch(handleOpenURL({ url }));
    linkVisits.begin();
    const { payload = {}, campaignDetails = {} } = parseMoEUrl(url);
    // A push without campaign details sets no UTM parameters, yet its viewed event is still sent.
    if (!isEmpty(campaignDetails)) setUTMParams(campaignDetails);
    suiteLinkUtilities.sendNotificationViewedEvent(payload.category ?? '', campaignDetails);
    return dispatch(routePushCategory(payload));
  };
