/*
 * Loads a project and the first page of its enquiries when the screen mounts, and draws whatever
 * the store holds for that project. Both requests go through dispatch and nothing is awaited here:
 * the selector brings the outcome back as a project, an error or neither. The same load function
 * is handed on for a retry or a re-sync.
 */
import { useEffect, useEffectEvent } from 'react';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { readPropertyLeads } from '../../leads/leadActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { DetailErrorScreen } from './DetailErrorScreen';
import { fetchNewProjectDetails } from './ownPageActions';
import type { OwnPageRoutes } from './ownPageRoutes';
import { ProjectPage } from './ProjectPage';
import { PropDetailsSelectors } from './propDetails';

const { COMMERCIAL_NEW_PROJECTS, NEW_PROJECTS_SCREEN, YOUR_PROJECT_PAGE } = SELLER_CONSTANTS;

/** One of a builder’s new projects. One that was seen before shows at once, and is renewed. */
export const ProjectDetailsScreen = ({
  route: {
    params: { id, type },
  },
}: {
  route: { params: OwnPageRoutes['projectDetails'] };
}) => {
  const dispatch = useSellerDispatch();
  // The selector, both requests and the page all take this one value, so what is fetched is also
  // what is looked up.
  const place = { id, type, isCommercial: type === COMMERCIAL_NEW_PROJECTS };
  const {
    propertyData: project,
    error,
    isGone,
  } = useSellerSelector((state) => PropDetailsSelectors.getPropertyObject(state, place));
  const load = (): void => {
    dispatch(fetchNewProjectDetails({ ...place, source: NEW_PROJECTS_SCREEN }));
    dispatch(readPropertyLeads({ ...place, page: 1 }));
  };
  // The effect event lets the effect run with an empty dependency list, although load is a new
  // function at each render.
  const loadAtStart = useEffectEvent(load);
  useEffect(() => loadAtStart(), []);

  // A project in the store wins over an error: when renewing fails, the old data stays and the
  // page gets a re-sync handler.
  if (project)
    return (
      <ProjectPage asked={place} onPressReSync={error ? load : undefined} project={project} type={type} />
    );
  return error ? (
    <DetailErrorScreen handleError={load} isGone={isGone} title={YOUR_PROJECT_PAGE} />
  ) : (
    <Screen loading title={YOUR_PROJECT_PAGE} />
  );
};
