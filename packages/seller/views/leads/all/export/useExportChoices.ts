/*
 * Holds the choices of an export and shapes them into the request for a mail. A change goes
 * through choose, which keeps category and services in agreement, and the result is handed out as
 * choices. For builders the projects are loaded from the store's side as well, once at the start
 * and again whenever loadProjects is called.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { isBuilder } from '@tavreno/common/domain/accounts/profileFacts';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { UserSelectors } from '../../../shared/UserSelectors';
import { BuilderStatsSelectors } from './builderStats';
import { fetchLeadStatsData, type EmailLeadsRequest } from './emailLeadsActions';
import { EXPORT } from './EXPORT';
import { mailedPeriod, type ExportPeriod } from './exportPeriod';

const { SERVICE_BUY, SERVICE_PG, LAST_WEEK } = SELLER_CONSTANTS;

export interface ExportChoices {
  /** Of the sector. */
  readonly category: string;
  readonly services: readonly string[];
  readonly span: ExportPeriod;
  /** Empty: all of them. */
  readonly project: string;
}

export const isCommercialCategory = (category: string): boolean =>
  category === PROPERTY_CATEGORY_TYPES.COMMERCIAL.id;

/** Which leads a seller takes along. */
export const useExportChoices = (initial: Partial<ExportChoices> = {}, { needsProject = false } = {}) => {
  const dispatch = useSellerDispatch();
  const user = useSellerSelector(UserSelectors.getUserData);
  const userType = useSellerSelector(UserSelectors.getUserType);
  const projects = useSellerSelector(BuilderStatsSelectors.getBuilderProjects);
  const hasProjects = isBuilder(userType);
  // Fields of initial win over the defaults, but only on the first render; a later change of
  // initial has no effect.
  const [chosen, setChoices] = useState<ExportChoices>({
    category: PROPERTY_CATEGORY_TYPES.RESIDENTIAL.id,
    services: hasProjects ? [SERVICE_BUY] : EXPORT.SERVICE_TYPE,
    span: { period: LAST_WEEK },
    project: '',
    ...initial,
  });
  // Where a project is needed and there is just one, it counts as chosen. This is worked out on
  // each render because the projects may arrive after the state was set up. With two or more,
  // project stays empty until the seller picks one.
  const [onlyProject, ...others] = projects;
  const choices =
    needsProject && !chosen.project && onlyProject && !others.length
      ? { ...chosen, project: onlyProject.id }
      : chosen;
  const loadProjects = (): void => {
    if (hasProjects) dispatch(fetchLeadStatsData());
  };
  // Lets the effect run once on mount and still call the current loadProjects, without listing it
  // as a dependency.
  const loadAtStart = useEffectEvent(loadProjects);
  useEffect(() => loadAtStart(), []);

  const choose = (fields: Partial<ExportChoices>): void =>
    setChoices((last) => {
      // The check runs on the merged result, so SERVICE_PG is dropped whether the category or the
      // services changed. Going back to another category doesn't bring it back.
      const next = { ...last, ...fields };
      return isCommercialCategory(next.category)
        ? { ...next, services: next.services.filter((service) => service !== SERVICE_PG) }
        : next;
    });
  /** What a mail with them is asked by. */
  const mailOf = (): Omit<EmailLeadsRequest, 'category_types'> => ({
    profile_uuid: user.profile_uuid ?? '',
    ...mailedPeriod(choices.span),
    poc_details: [{ name: user.name ?? '', email: user.email ?? '' }],
    login_auth_token: user.login_auth_token ?? '',
    service_types: choices.services,
    ...(hasProjects && choices.project && { project_id: choices.project }),
  });
  // Hands out choices rather than chosen, so the form and the mail agree on a project that was
  // filled in.
  return { choices, choose, hasProjects, projects, loadProjects, mailOf, hasAddress: Boolean(user.email) };
};
