/*
 * Brings whatever the page was opened with into one shape, so that its readers needn’t care
 * whether a value came from another page or, as text, from a link. Absent texts become empty,
 * absent flags false, and absent records undefined.
 */
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { ShopRoutes, ShopWay } from './shopRoutes';

/** A link joins them by commas. */
const idsOf = (value: unknown): NonNullable<ShopWay['listingId']> =>
  [value]
    .flat()
    .flatMap((one): NonNullable<ShopWay['listingId']> =>
      typeof one === 'number' ? [one] : textOf(one).split(',').filter(Boolean),
    );

/**
 * The text 'false' would be truthy by itself; here only true and 'true' count.
 */
const isTrue = (value: unknown): boolean => value === true || value === 'true';

/** Nothing of a link is taken for a record. */
const recordOf = <Kind extends object>(value: unknown): Kind | undefined => {
  // The cast checks no single field, so a reader must still expect gaps in the record.
  const fields = fieldsOf(value);
  return isEmpty(fields) ? undefined : (fields as Kind);
};

/** What the page was opened with, by another page or by a link. */
export const readShopParams = (params: ShopRoutes['OWNER_PACKAGE_INFO'] = {}): ShopWay => {
  // Typed as unknown on purpose of the reads below: no field gets through without a conversion.
  // With only service given, serviceType takes its value. A package key is put in upper case, so
  // 'basic' finds BASIC, and a listingId of '3,,2' becomes '3' and '2'.
  const { item, statusUpdateData, listingId, ...rest }: Record<string, unknown> = { ...params };
  return {
    serviceType: textOf(rest.serviceType) || textOf(rest.service),
    service: textOf(rest.service),
    packageType: textOf(rest.packageType).toUpperCase(),
    isCommercial: isTrue(rest.isCommercial),
    originalSource: textOf(rest.originalSource),
    from: textOf(rest.from),
    screen: textOf(rest.screen),
    hook_name: textOf(rest.hook_name),
    hook_screen: textOf(rest.hook_screen),
    blockedToggle: isTrue(rest.blockedToggle),
    item: recordOf(item),
    statusUpdateData: recordOf(statusUpdateData),
    listingId: idsOf(listingId),
    isRecommendedFlow: isTrue(rest.isRecommendedFlow),
    leadBlockerFLow: isTrue(rest.leadBlockerFLow),
    isPaidFlow: isTrue(rest.isPaidFlow),
    hasDeepLinkCoupon: isTrue(rest.hasDeepLinkCoupon),
    couponCode: textOf(rest.couponCode),
    showTrial: isTrue(rest.showTrial),
  };
};
