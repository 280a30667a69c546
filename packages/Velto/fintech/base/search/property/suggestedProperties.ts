/*
 * Keeps suggested homes in a slice of the store and offers a helper that asks for them. The slice
 * holds three maps that share the service's name as key, and one action, saveSuggestedProperties,
 * fills all three together. The helper keeps nothing itself: it hands its arguments to
 * fetchSuggestedProperties, with the service's name as serviceName, and returns what that makes.
 */
import { saveSuggestedProperties } from '@tavreno/common/domain/listings/createSuggestedProperties';
import type { IdGroups, ListedHome } from '@tavreno/common/domain/listings/getIds';
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import type { Slice } from '@tavreno/common/frame/state/createBundleStore';
import { createImmutableReducer } from '@tavreno/common/frame/state/createImmutableReducer';
import { fetchSuggestedProperties } from './propertyActions';

type ByService<Value> = Readonly<Record<string, Value>>;

/** Homes to suggest, by service, with the page that they come from. */
export interface SuggestedPropertiesState {
  source: ByService<string>;
  data: ByService<readonly ListedHome[]>;
  /**
   * The ids that came along with the homes, in groups, under the same service name as data and
   * source.
   */
  keys: ByService<Pick<IdGroups, 'rent' | 'resale' | 'project' | 'allKeysInOrder'>>;
}

export const suggestedProperties: Slice<SuggestedPropertiesState> = {
  reducer: createImmutableReducer<SuggestedPropertiesState>({ source: {}, data: {}, keys: {} }, (on) => {
    // Each map is copied and only the entry of this service is replaced, so rent homes stay when
    // buy homes arrive, while a second answer for rent takes the place of the first.
    on(saveSuggestedProperties, (state, { data, restDataKeys, serviceName, from }) => ({
      source: { ...state.source, [serviceName]: from },
      data: { ...state.data, [serviceName]: data },
      keys: { ...state.keys, [serviceName]: restDataKeys },
    }));
  }),
  onSignOut: 'clear',
};

/** Finds homes like one that was looked at, for the premium plan's manager to suggest. */
export const saveSuggestedPropertiesToTpQueue = (
  from: string,
  { name }: { name: string },
  type: string,
  id: string | number,
  filters?: FilterParams,
  serpId?: number,
) => fetchSuggestedProperties({ from, serviceName: name, type, id, filters, serpId });
