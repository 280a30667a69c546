/*
 * Turns a set of dialogs into the actions that load their homes and file them under chatHomeKey.
 * Nothing is fetched here: the caller has to dispatch what is returned, and the callbacks return
 * further actions.
 */
import type { ListingHit } from '@tavreno/common/domain/listings/parseListResponse';
import type { FluxAction } from '@tavreno/common/frame/state/action';
import { bulkDedicatedFetch } from '../shared/bulkDedicatedFetch';
import { chatHomesChanged, updateChatUserPropertiesData, type ChatInboxRow } from './chatActions';
import { chatHomeKey } from './chatHomeKey';
import { getChatUserPropertyIds } from './text/chatGroups';

type AboutHome = Pick<ChatInboxRow, 'propertyId' | 'propertyType'>;

/** Asks for the homes that dialogs are about. One that isn’t found is no more. */
export const askForChatHomes = (dialogs: readonly AboutHome[]): FluxAction[] => {
  const ids = getChatUserPropertyIds(dialogs);
  const keep = (homes: readonly ListingHit[]): FluxAction => {
    const homeOf = ({ propertyId, propertyType }: AboutHome): ListingHit | null => {
      // A flat may be for sale and for rent under one number.
      const found = homes.filter(({ id }) => String(id) === propertyId);
      // The type decides when one number has two homes. If none has the dialog's type, the first
      // with that number is taken, and null means there is none.
      return found.find(({ type }) => type === propertyType) ?? found[0] ?? null;
    };
    return updateChatUserPropertiesData(
      Object.fromEntries(dialogs.map((dialog) => [chatHomeKey(dialog), homeOf(dialog)])),
    );
  };
  // Without an id to ask for, the homes are filed as null at once; without dialogs there is
  // nothing to do.
  if (!Object.values(ids).some(({ length }) => length)) return dialogs.length ? [keep([])] : [];
  return [
    chatHomesChanged('pending'),
    bulkDedicatedFetch({
      ...ids,
      onHomes: (homes) => [keep(homes), chatHomesChanged('success')],
      onFailed: () => [chatHomesChanged('error')],
    }),
  ];
};
