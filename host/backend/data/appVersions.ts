/*
 * Builds the configuration that tells the app whether paying needs an update or is under
 * maintenance. The option keys of appRule are the very texts that appUpdateConfigOf compares, so a
 * key changed in one must change in the other.
 */
import type { Choice } from '../../choice';

/** So new is no app yet. */
const NEXT_VERSION = '14.10.0';

export const appRule: Choice = {
  title: 'Paying in the app',
  options: {
    '': 'is open',
    update: `needs version ${NEXT_VERSION}`,
    maintenance: 'is under maintenance',
    both: 'needs an update, and is under maintenance',
  },
};

/** Which versions of the app may not take payments. */
export const appUpdateConfigOf = (rule: string) => {
  // "both" sets either flag, and any other text, the empty one included, leaves both false. The
  // version limit is sent in every case: for "update" the update flags are true and
  // paymentsMaintenanceFlag is false.
  const mustUpdate = rule === 'update' || rule === 'both';
  const isDown = rule === 'maintenance' || rule === 'both';
  const update = {
    paymentsVersionLte: NEXT_VERSION,
    paymentsUpdateFlag: mustUpdate,
    pocAppUpdateFlag: mustUpdate,
  };
  const maintenance = { paymentsVersionLte: NEXT_VERSION, paymentsMaintenanceFlag: isDown };
  return {
    forceUpdateConfig: {
      android: update,
      iOS: update,
      forceUpdateMsgHeader: 'A new version is here',
      forceUpdateMsgSubHeader: 'Please update the app to go on with your payments. It takes a minute.',
    },
    maintenanceModeConfig: {
      android: maintenance,
      iOS: maintenance,
      header: 'We’re making payments better',
      subHeader: 'You can pay here again in a few hours. Your earlier payments are safe.',
    },
  };
};
