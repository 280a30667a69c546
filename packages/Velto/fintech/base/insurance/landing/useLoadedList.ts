import { useEffect, useEffectEvent } from 'react';
import type { ActionCreatorWithoutPayload } from '@reduxjs/toolkit';
import { useStore } from 'react-redux';
import type { AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { LoadedList } from '../insurance';

/** A list of the page's own: asked for once, when it is first shown and there is none. */
export const useLoadedList = (
  select: (state: SuiteState) => LoadedList,
  ask: ActionCreatorWithoutPayload,
): readonly AnswerFields[] => {
  const { dispatch } = useStore();
  const { data } = useSuiteSelector(select);
  const begin = useEffectEvent(() => {
    if (!data.length) dispatch(ask());
  });
  useEffect(() => begin(), []);
  return data;
};

/** Ids are missing sometimes, or come twice. */
export const keyOfEntry = ({ id }: AnswerFields, index: number): string => `${String(id)} ${index}`;
