/*
 * Counts a contact towards the nudge when a config update reports one, and stores the count
 * together with the selected property's id. Nothing is counted for a service outside the nudge, a
 * selected property with isComm set, or a buyer who owns a plan.
 */
import { filter, mergeMap } from 'rxjs';
import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { setNonNpoState, updateNonNpoConfig } from '../premiumPlanActions';
import { countContact, isRequiredServiceForTp } from '../state/nudgeAfterContact';
import { ownsPlan } from '../state/ownsPlan';
import type { PremiumState } from '../state/PremiumState';

const nudgeAfterContact: AppEpic<PremiumState> = (actions, state) =>
  actions.pipe(
    filter(updateNonNpoConfig.match),
    mergeMap(({ payload }) => {
      // Read when the action arrives, not when the epic starts, so each contact is counted on top
      // of the one before.
      const { value } = state;
      // A search without a chosen service is one for homes to buy.
      const { name = SERVICE_TYPE.BUY_LC, ...service } = ServiceSelectors.getService(value);
      const { id = null, isComm } = value.tenantMonitization.selectedProperty;
      if (
        !payload.nudge_shown_for_tm ||
        !isRequiredServiceForTp({ ...service, name }) ||
        isComm ||
        ownsPlan(value)
      )
        return [];
      // Without a new count nothing is dispatched, and the stored pid stays that of the earlier
      // contact.
      const counted = countContact(value.nonNpoState);
      return counted ? [setNonNpoState({ ...counted, pid: id })] : [];
    }),
  );

/** Who contacts sellers without a plan hears of it. */
export const contactNudgeEpics: readonly AppEpic<PremiumState>[] = [nudgeAfterContact];
