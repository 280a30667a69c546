/*
 * Gathers the posting form’s epics into one flat list for the store: groups are spread, single
 * epics stand as they are. A new epic runs only once it is listed here.
 */
import { buildingEpics } from './requests/buildingEpics';
import { initApisInSUPFlow } from './requests/initialDataEpics';
import { placeDetailsEpics } from './requests/placeDetailsEpics';
import { placeSearchEpics } from './requests/placeSearchEpics';
import { postingEpics } from './requests/postingEpics';
import { teleCrmEpic } from './requests/teleCrm';
import { rentUntilSellEpic } from './rentUntilSell/rentUntilSellEpics';

export const uploadPropertyEpics = [
  teleCrmEpic,
  initApisInSUPFlow,
  ...placeSearchEpics,
  ...buildingEpics,
  ...placeDetailsEpics,
  ...postingEpics,
  rentUntilSellEpic,
];
