/*
 * Turns a tap on a campaign hook or spotlight into the analytics event that belongs to it. The
 * helpers share the tracker and hook ids given to `createHookEvents`, and the spotlight helper
 * picks its event by comparing the tapped key with those ids. The small checks below it need no
 * tracker.
 */
import type { Label, Tracker } from './createTracker';
import { SOURCES } from './SOURCES';
import { EA, EC } from './suiteEvents';

/**
 * The ids are compared with `===`, so they must have the same type as the keys passed in: '45'
 * doesn't match 45.
 */
interface HookIds {
  TAVRENO_PREMIUM: unknown;
  QUICK_CASH: unknown;
  PAY_RENT: unknown;
}

/** Events of the suite's campaign hooks and spotlights. The suite hands in its tracker and its hook ids. */
export const createHookEvents = (trackEvent: Tracker['trackEvent'], hooks: HookIds) => {
  const eventHelper = (action: string, label: Label): void =>
    trackEvent(EC.TP_NEW_VISIBILITY_HOOK, action, label);

  // An empty `experiment` leaves the key out of the label altogether, rather than sending it
  // blank.
  const gaEventUtility = (hookName: string, action: string, service: unknown, experiment = ''): void =>
    eventHelper(action, { hook_name: hookName, service, ...(experiment && { experiment }) });

  // Only the first branch passes `service` on. A key that matches no id sends nothing.
  const spotlightEventUtility = (hookKey: unknown, service: unknown): void => {
    if (hookKey === hooks.TAVRENO_PREMIUM)
      gaEventUtility(SOURCES.VELTO_LANDING_SPOTLIGHT, EA.CLICKED, service);
    else if (hookKey === hooks.QUICK_CASH)
      trackEvent(EC.QUICK_CASH_HOOK, EA.CLICKED, { hook_name: SOURCES.VELTO_SERVICES_SPOTLIGHT });
    else if (hookKey === hooks.PAY_RENT) trackEvent(EC.VELTO_LANDING_PAGE, EA.POC_SPOTLIGHT_CLICKED);
  };

  return { eventHelper, gaEventUtility, spotlightEventUtility };
};

const isVariant = (name: string) => (value: unknown) => value === name;
export const isVariantA = isVariant('variantA');
export const isVariantB = isVariant('variantB');
export const isVariantC = isVariant('variantC');
export const isVariantD = isVariant('variantD');

/**
 * Looks at the first item alone; an empty list gives undefined.
 */
export const extractTag = (list: readonly { tag?: string }[]): string | undefined => list[0]?.tag;

/** The flow came from a contact form. */
export const isCrf = (source: string): boolean =>
  source === SOURCES.CRF_BROKER || source === SOURCES.CRF_OWNER;
