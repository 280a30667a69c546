import { lastValueFrom, type Observable } from 'rxjs';
import type { FluxAction } from '../../frame/state/action';
import type { Dispatch } from '../../frame/state/epics';
import { readFile, writeFile } from '../../platform/files';
import { ONE_WEEK } from '../../shared/dates/timeSpans';
import { fieldsOf } from '../../shared/utilities/answerFields';
import { FETCHED_CITIES_LIST, UPDATE_CITIES_LAST_SYNC_TIME, type CityList } from './cityActions';
import { citiesOf } from './cityRecords';

const CITY_FILE = 'citySelectData.txt';

export const shouldUpdateData = (syncedAt?: number | null): boolean =>
  syncedAt != null && Date.now() - syncedAt >= ONE_WEEK;

/** The back end calls the service "pg" by its long name here. */
export const parseCityList = (answer?: CityList | null): CityList => {
  const { paying_guest: pg, ...others } = answer ?? {};
  return pg === undefined ? others : { ...others, pg };
};

const hasCities = (list: unknown): boolean =>
  Object.keys(fieldsOf(list)).some((service) => citiesOf(fieldsOf(list), service).length > 0);

/** Keeps the list on the device. When that fails, no sync time is noted, so the list is fetched again. */
export const saveCityData = async (list: CityList, dispatch: Dispatch): Promise<void> => {
  try {
    await writeFile(CITY_FILE, JSON.stringify(list));
  } catch {
    return;
  }
  dispatch({ type: UPDATE_CITIES_LAST_SYNC_TIME, payload: { time: Date.now() } });
};

const failed = (error: unknown): FluxAction => ({ type: FETCHED_CITIES_LIST, payload: error, error: true });

const fromFile = async (): Promise<FluxAction> => {
  try {
    return { type: FETCHED_CITIES_LIST, payload: JSON.parse(await readFile(CITY_FILE)) };
  } catch (error) {
    return failed(error);
  }
};

export const readCityData = async (dispatch: Dispatch): Promise<void> => {
  dispatch(await fromFile());
};

const fromBackEnd = async (request: Observable<{ response: CityList | null }>): Promise<FluxAction> => {
  try {
    const list = parseCityList((await lastValueFrom(request)).response);
    // Kept, it would be all that there is for a week.
    if (!hasCities(list)) throw new Error('The answer has no cities');
    return { type: FETCHED_CITIES_LIST, payload: list };
  } catch (error) {
    return failed(error);
  }
};

/**
 * Announces the cities: from the device for a week, then from the back end. A file that is lost, broken or empty
 * counts as none, however fresh it is.
 */
export const loadCityList = async ({
  syncedAt,
  request,
  dispatch,
}: {
  syncedAt: number | null | undefined;
  /** Sent only when it is needed. */
  request: Observable<{ response: CityList | null }>;
  dispatch: Dispatch;
}): Promise<void> => {
  if (syncedAt && !shouldUpdateData(syncedAt)) {
    const kept = await fromFile();
    if (!kept.error && hasCities(kept.payload)) {
      dispatch(kept);
      return;
    }
  }
  const fetched = await fromBackEnd(request);
  dispatch(fetched);
  if (!fetched.error) await saveCityData(fetched.payload as CityList, dispatch);
};
