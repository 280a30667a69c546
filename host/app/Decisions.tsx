/*
 * Draws a table of choices as selects and passes each change to the session. The table supplies
 * titles and options, the choices store supplies the current values under the same names, and a
 * failure is shown below until a later change succeeds.
 */
import { useState } from 'react';
import type { ChoiceTable } from '../choice';
import { choices } from './choices';
import { messageOf } from './messageOf';
import { decide } from './session';
import { useStore } from './store';

/** A select for each thing that a person decides, all usual at first. */
export const Decisions = ({ table }: { table: ChoiceTable }) => {
  // The selects are controlled by this store, so a pick stays visible once the store holds it. A
  // name without a value reads as ''.
  const current = useStore(choices);
  const [problem, setProblem] = useState('');
  const change = (name: string, value: string): Promise<void> =>
    decide(name, value).then(
      () => setProblem(''),
      (error: unknown) => setProblem(messageOf(error)),
    );
  return (
    <>
      {Object.entries(table).map(([name, { title, options }]) => (
        <label key={name}>
          {title}
          <select value={current[name] ?? ''} onChange={({ target }) => void change(name, target.value)}>
            {Object.entries(options).map(([value, words]) => (
              <option key={value} value={value}>
                {words}
              </option>
            ))}
          </select>
        </label>
      ))}
      {problem && <p role="alert">{problem}</p>}
    </>
  );
};
