/*
 * Builds the addresses that the landing requests use, each by handing a path to `rentPayUrl`.
 */
import { rentPayUrl } from '@tavreno/common/domain/checkout/rentPayUrl';

export const getVeltoSpotLightUrl = (): string => rentPayUrl('v1/velto/spotlights');
/**
 * The part is put in as it stands: 'stats' gives `v1/velto/stats`.
 */
export const landingUrl = (part: string): string => rentPayUrl(`v1/velto/${part}`);

export const tenantDetailsUrl = (): string => rentPayUrl('data/v1/entity/tenant/logged-in');
/**
 * The boolean is written out as text, `true` or `false`.
 */
export const whatsAppStatusUrl = (status: boolean): string =>
  rentPayUrl(`v2/tenant/update-opt-whatsapp?optWhatsapp=${status}`);
export const instantLoansUrl = (): string => rentPayUrl('v1/velto/instant-loans');
/** What the back end remembers of the tags that a person has seen. */
export const serviceTagUrl = (serviceId: number): string => rentPayUrl(`v1/velto/services/${serviceId}/tag`);
