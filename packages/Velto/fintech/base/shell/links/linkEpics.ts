/*
 * Waits for the answer to a search for similar homes that a push has started, then opens one page
 * over the front. Request and answer are matched by type and id, and the homes found are split by
 * kind. A failure or eight seconds of silence counts as an empty list, which leads to the home
 * itself. The epic only navigates and emits no action of its own.
 */
import { catchError, filter, ignoreElements, map, of, switchMap, take, tap, timeout } from 'rxjs';
import { recordsOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { AppEpic } from '@tavreno/common/frame/state/epics';
import { fetchedSimiliar } from '../../search/places/dedicated';
import { fetchSimilarProperties } from '../../search/property/propertyActions';
import type { SuiteState } from '../../shared/state/SuiteState';
import { linkVisits } from './linkVisits';
import { FROM_PUSH, openHome } from './openHomes';
import { openOverFront } from './resets';

/** Milliseconds. */
const PATIENCE = 8000;

const idsOf = (homes: readonly AnswerFields[], kind: string): string[] =>
  homes.filter(({ type }) => type === kind).map(({ id }) => String(id));

/** Those of a push have a page of their own. Without any, the home itself opens, which has more to offer. */
const openSimilarHomes: AppEpic<SuiteState> = (actions) =>
  actions.pipe(
    filter(fetchSimilarProperties.match),
    filter(({ payload }) => payload.source === FROM_PUSH),
    switchMap(({ payload: { id, type } }) => {
      // The visit begins before the wait, so that a late answer opens nothing once isStillThere()
      // is false.
      const isStillThere = linkVisits.begin();
      return actions.pipe(
        filter(fetchedSimiliar.match),
        filter(({ payload }) => payload.type === type && payload.id === id),
        map(({ payload }) => recordsOf(payload.response?.hits)),
        take(1),
        timeout(PATIENCE),
        catchError(() => of([])),
        tap((homes) => {
          if (!isStillThere()) return;
          // A home of any other type is dropped here, so an answer with only such homes opens the
          // home itself, too.
          const [rent, resale, project] = ['rent', 'resale', 'project'].map((kind) => idsOf(homes, kind));
          if (rent?.length || resale?.length || project?.length)
            openOverFront('sharedHomes', {
              title: 'Similar homes',
              rent: rent ?? [],
              resale: resale ?? [],
              project: project ?? [],
            });
          else openHome(String(id), type);
        }),
      );
    }),
    ignoreElements(),
  );

export const linkEpics = [openSimilarHomes];
