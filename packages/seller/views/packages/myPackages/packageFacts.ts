/*
 * Works out what a package card says, as plain rows of title and value without any rendering.
 * Dates are always there, counts only for a live package that has them, and projects only for
 * brokers.
 */
import { isBroker } from '@tavreno/common/domain/accounts/profileFacts';
import { ONE_DAY } from '@tavreno/common/shared/dates/timeSpans';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { BrokerPackageRecord } from '../broker/BrokerPackageRecord';
import { MY_PACKAGES_TEXTS } from './MY_PACKAGES_TEXTS';

const { PACKAGE_KEY_LIVE, PACKAGE_STATUS_LIVE, PROMOTED, TITLE_LISTINGS } = SELLER_CONSTANTS;
const { END_DATE, LISTING_CAPS, LIVE, START_DATE } = MY_PACKAGES_TEXTS;

export interface PackageFact {
  readonly title: string;
  readonly value: number | string;
  readonly isUrgent?: boolean;
}

/** It is time to renew it. */
const SOON = 10 * ONE_DAY;

/**
 * The end is in seconds and is brought to milliseconds first. Nine days left gives true, exactly
 * ten gives false, and a live package whose end has passed gives true as well.
 */
export const getActiveDateDifference = ({ status, endDateTimeStamp }: BrokerPackageRecord): boolean =>
  status === PACKAGE_STATUS_LIVE && endDateTimeStamp * 1000 - Date.now() < SOON;

/**
 * The match minds case and finds the word anywhere in the name.
 */
export const isAValuePackage = ({ name }: BrokerPackageRecord): boolean => name.includes('Value');

/** What the rows of a package’s card say. */
export const factsOf = (record: BrokerPackageRecord): readonly PackageFact[] => {
  const isLive = record.status === PACKAGE_STATUS_LIVE;
  // A missing entry and a value of 0 both leave the row out below.
  const live = record.details.find(({ key }) => key === PACKAGE_KEY_LIVE)?.value;
  // The card uses the titles as React keys, so no two rows may share one.
  return [
    { title: START_DATE, value: record.startDate },
    { title: END_DATE, value: record.endDate, isUrgent: getActiveDateDifference(record) },
    ...(isLive && live
      ? [{ title: `${isAValuePackage(record) ? LIVE : PROMOTED} ${TITLE_LISTINGS}`, value: live }]
      : []),
    ...(isLive && record.slotListingCap ? [{ title: LISTING_CAPS, value: record.slotListingCap }] : []),
  ];
};

/** The new projects that a broker’s package is for, each with its city. */
export const projectsOf = (
  { projectDetails, citySlotProjectDetails }: BrokerPackageRecord,
  userType: unknown,
): readonly PackageFact[] => {
  if (!isBroker(userType)) return [];
  // The package's own project comes first, then those of its city slots; one without a name is
  // dropped.
  return [projectDetails, ...citySlotProjectDetails.map(fieldsOf)].flatMap((project) => {
    const title = textOf(project.project_name);
    return title ? [{ title, value: textOf(project.city_name) }] : [];
  });
};
