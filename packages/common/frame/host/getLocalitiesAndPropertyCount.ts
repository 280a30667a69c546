import { createAction } from '@reduxjs/toolkit';
import { isBridgeSubstitute, NewBridgeModule } from '../../platform/NewBridgeModule';
import { isIos } from '../../platform/platform';
import { createPromiseDispatch, type Waiting } from '../../shared/utilities/createPromiseDispatch';
import { isEmpty } from '../../shared/utilities/isEmpty';
import type { Dispatch } from '../state/epics';
import { readHostAnswer } from './readHostAnswer';

export const GET_BULK_SEARCH_COUNT = 'GET_BULK_SEARCH_COUNT';

interface BulkSearchCount extends Waiting {
  urlParams: string;
  resolve(body: { data?: { total?: number } } | null): void;
}

export const getBulkSearchCount = createAction<BulkSearchCount>(GET_BULK_SEARCH_COUNT);

export interface LocalityCount {
  localities?: unknown[];
  ownerPropertiesCount?: number;
}

const readCount = async (answer: unknown, dispatch: Dispatch): Promise<LocalityCount> => {
  const found = readHostAnswer(answer) as LocalityCount & { url?: string };
  if (isIos()) return found ?? {};
  if (!isEmpty(found.localities) && found.ownerPropertiesCount !== 0) return found;
  if (!found.url) return {};
  const body = await createPromiseDispatch(getBulkSearchCount, dispatch, { urlParams: found.url });
  return { localities: found.localities, ownerPropertiesCount: body?.data?.total ?? 0 };
};

/**
 * The localities that the seeker searched on the host's screens, and how many owners offer homes there. The host may
 * leave the counting to us. Whatever fails gives an empty record.
 */
export const getLocalitiesAndPropertyCount = (dispatch: Dispatch): Promise<LocalityCount> =>
  new Promise((resolve) => {
    if (isBridgeSubstitute || !NewBridgeModule.fetchLocalityAndPropertyCount) resolve({});
    else
      NewBridgeModule.fetchLocalityAndPropertyCount((answer) =>
        resolve(readCount(answer, dispatch).catch(() => ({}))),
      );
  });
